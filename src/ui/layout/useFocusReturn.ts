/** Phones move the focus of a screen reader by themselves. */
export const useFocusReturn = (_isOpen: boolean) => {};
