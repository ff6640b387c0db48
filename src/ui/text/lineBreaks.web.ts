import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';

type WebTextStyle = TextStyle & { wordBreak: 'keep-all' | 'auto-phrase' };

const styles = StyleSheet.create<Record<string, WebTextStyle>>({
  betweenWords: { wordBreak: 'keep-all' },
  betweenPhrases: { wordBreak: 'auto-phrase' },
});

/** Browsers break Korean and Japanese lines anywhere, even in the middle of a word. */
export function lineBreaks(text: ReactNode): TextStyle | undefined {
  if (typeof text !== 'string') return undefined;
  if (/\p{Script=Hiragana}/u.test(text)) return styles.betweenPhrases;
  // Chinese has no blanks to break at.
  return /\p{Script=Hangul}/u.test(text) && !/\p{Script=Han}/u.test(text)
    ? styles.betweenWords
    : undefined;
}
