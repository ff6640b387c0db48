/** Phones restore the focus by themselves. */
export const useReturningFocus = () => {};
