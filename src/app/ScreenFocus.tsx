import type { ReactNode } from 'react';

/** Phones say a new screen, and restore the focus, by themselves. */
export const ScreenFocus = ({ children }: { children: ReactNode }) => children;
