import { useIsFocused } from '@react-navigation/native';
import { Activity, type ReactNode } from 'react';

/**
 * Lets a list rest while another screen covers it. A browser measures covered rows as nothing, so the
 * list would draw ever more of them to fill itself, until React gives up on the app.
 */
export const StillWhileCovered = ({ children }: { children: ReactNode }) => (
  <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>{children}</Activity>
);
