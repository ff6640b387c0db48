import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';

const styles = StyleSheet.create({ system: { fontFamily: 'sans-serif' } });

const eastAsian = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;

/**
 * The font of the app has kana and punctuation, but no Chinese characters. A Japanese or Chinese
 * text would be set in two fonts at once, so it gets the system's.
 */
export const scriptFont = (text: ReactNode): TextStyle | undefined =>
  typeof text === 'string' && eastAsian.test(text) ? styles.system : undefined;
