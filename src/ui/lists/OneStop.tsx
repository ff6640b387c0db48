import type { ReactNode } from 'react';

/** Phones have no tab key. */
export const OneStop = ({ children }: { children: ReactNode }) => children;
