import type { ReactNode } from 'react';

/** The keyboard of a browser makes the page smaller. */
export const KeyboardPlace = ({ children }: { children: ReactNode }) => children;
