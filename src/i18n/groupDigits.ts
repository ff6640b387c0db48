import { getLanguageTag, type LanguageCode } from './languages';

/** A number with the marks that the language puts between its thousands: "12.345" in German. */
export const groupDigits = (count: number, language: LanguageCode): string =>
  count.toLocaleString(getLanguageTag(language));
