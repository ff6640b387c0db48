import type { LanguageCode } from '../src/api/client/contract';

/** The languages in which the service words things; everybody else gets English. */
const written = ['ko', 'zh_CN', 'zh_Hant_TW', 'ja', 'en'] as const;
export type Written = (typeof written)[number];
export type Wording = Record<Written, string>;

export const writtenFor = (language?: LanguageCode): Written =>
  written.find((each) => each === language) ?? 'en';

/** The language of the characters that a reader meets first. Chinese ones write simplified Chinese. */
export function spokenFor(language?: LanguageCode): LanguageCode {
  const own = writtenFor(language);
  return own === 'zh_Hant_TW' ? 'zh_CN' : own;
}

const wordings = new Map<string, Partial<Record<LanguageCode, string>>>();

/**
 * A text for records that everybody reads in their own language. The record holds the first wording,
 * by which the others are found when somebody asks.
 */
export function inEachLanguage(wording: Partial<Record<LanguageCode, string>>): string {
  const [text = ''] = Object.values(wording);
  wordings.set(text, wording);
  return text;
}

/** A record as somebody reads it who speaks this language. */
export function inLanguage<Item extends object>(language: LanguageCode, record: Item): Item {
  const read = (value: unknown) => {
    const wording = wordings.get(value as string);
    return wording?.[language] ?? wording?.[writtenFor(language)] ?? value;
  };
  return Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, read(value)]),
  ) as Item;
}
