import { getLanguageText, type LanguageCode } from './languages';
import type { Texts } from './texts';

/** One language, or all of them. */
export type LanguageChoice = LanguageCode | 'global';

/** A language as its own speakers write it, and "all" as the reader does. */
export const languageName = (code: LanguageChoice, translations: Texts) =>
  code === 'global' ? translations['app.languageModal.All'] : (getLanguageText(code) ?? code);
