/**
 * Reads the browser directly. `expo-localization` also works out number formats, which delays the
 * start.
 */
export const systemLanguage = (): string | undefined => navigator.languages[0];
