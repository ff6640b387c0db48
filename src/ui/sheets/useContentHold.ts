/** On phones, a view that follows the finger keeps the touch from its content by itself. */
export const useContentHold = () => (_holds: boolean) => {};
