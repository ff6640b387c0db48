/** Asked directly: the usual module also works out how numbers are written, which delays the start. */
export const systemLanguage = (): string | undefined => navigator.languages[0];
