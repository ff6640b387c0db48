import type { ReactNode } from 'react';

/** Phones have no tab key. */
export const OneTabStop = ({ children }: { children: ReactNode }) => children;
