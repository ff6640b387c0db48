import { useIsFocused } from '@react-navigation/native';
import { Activity, type ReactNode } from 'react';

/**
 * Pauses a list while another screen covers it. Browsers report a height of zero for covered rows,
 * so the list would add more and more of them until React stops the app.
 */
export const StillWhileCovered = ({ children }: { children: ReactNode }) => (
  <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>{children}</Activity>
);
