import type { ReactNode } from 'react';

/**
 * Needed only in browsers. On a phone a covered screen keeps its size, and it stays visible while
 * the other screen slides over it.
 */
export const StillWhileCovered = ({ children }: { children: ReactNode }) => children;
