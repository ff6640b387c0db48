import { type ReactNode, useContext } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';

import type { LanguageCode } from '@/i18n/languages';
import { LocalizationContext } from '@/i18n/useTranslations';
import { APP_FONT } from '@/platform/appFont';

const styles = StyleSheet.create({
  app: { fontFamily: APP_FONT },
  system: { fontFamily: 'sans-serif' },
});

const eastAsian = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;
const korean = /\p{Script=Hangul}/u;
const inEastAsian: readonly LanguageCode[] = ['ja', 'zh_Hant_TW', 'zh_CN'];

const wordsOf = (text: ReactNode): string =>
  Array.isArray(text)
    ? text.map(wordsOf).join('')
    : typeof text === 'string' || typeof text === 'number'
      ? String(text)
      : '';

/**
 * The typeface of a text. The app's own font has Japanese kana and punctuation, but no Chinese
 * characters. A Japanese or Chinese text would have two fonts at once, so it gets the system's
 * font. If the app is in one of these languages, numbers and Latin words get that font, too, since
 * they are beside such texts everywhere.
 */
export function useScriptFont(): (text: ReactNode) => Pick<TextStyle, 'fontFamily'> {
  const language = useContext(LocalizationContext)?.appLanguage;
  const isUsual = language !== undefined && inEastAsian.includes(language);
  return (text) => {
    const words = wordsOf(text);
    return eastAsian.test(words) || (isUsual && !korean.test(words)) ? styles.system : styles.app;
  };
}
