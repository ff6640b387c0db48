/** Milliseconds between the taps of a slow double tap. */
export const LONGEST_DOUBLE_TAP = 400;
