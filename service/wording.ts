import type { LanguageCode } from '../src/api/client/contract';

/** The languages that the service itself speaks; everybody else gets English. */
export type Spoken = 'ko' | 'zh_CN' | 'ja' | 'en';
export type Wording = Record<Spoken, string>;

export function spokenFor(language: LanguageCode = 'en'): Spoken {
  if (language === 'zh_Hant_TW') return 'zh_CN';
  return language === 'ko' || language === 'zh_CN' || language === 'ja' ? language : 'en';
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
    return wording?.[language] ?? wording?.[spokenFor(language)] ?? value;
  };
  return Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, read(value)]),
  ) as Item;
}
