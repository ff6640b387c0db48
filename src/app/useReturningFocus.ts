/** A phone gives the focus back by itself. */
export const useReturningFocus = () => {};
