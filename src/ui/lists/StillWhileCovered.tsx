import type { ReactNode } from 'react';

/** On a phone a covered screen keeps its size, and is still seen while the other one slides over it. */
export const StillWhileCovered = ({ children }: { children: ReactNode }) => children;
