/** The languages of the app, in the order in which people choose from them. */
export const languageCodes = [
  'ko',
  'ja',
  'en',
  'zh_Hant_TW',
  'zh_CN',
  'th',
  'es',
  'id',
  'pt',
  'vi',
  'fr',
  'de',
  'it',
  'tr',
] as const;

export type LanguageCode = (typeof languageCodes)[number];

const ownNames: Record<LanguageCode, string> = {
  ko: '한국어',
  ja: '日本語',
  en: 'English',
  zh_Hant_TW: '繁體中文',
  zh_CN: '简体中文',
  th: 'ภาษาไทย',
  es: 'Español',
  id: 'Bahasa Indonesia',
  pt: 'Português',
  vi: 'Tiếng Việt',
  fr: 'Français',
  de: 'Deutsch',
  it: 'Italiano',
  tr: 'Türkçe',
};

const ideographic: readonly string[] = ['ko', 'ja', 'zh_Hant_TW', 'zh_CN'];

export function isLanguageCode(code: string | null | undefined): code is LanguageCode {
  return languageCodes.some((known) => known === code);
}

export function getLanguageCodeList(): readonly LanguageCode[] {
  return languageCodes;
}

/** A language's name as its own speakers write it. */
export function getLanguageText(code: string): string | undefined {
  return isLanguageCode(code) ? ownNames[code] : undefined;
}

/**
 * Whether this language says more in fewer characters and therefore has the shorter text limits.
 */
export function isIdeographicMaxLength(code: string | null | undefined): boolean {
  return code != null && ideographic.includes(code);
}

const withoutBlanks: readonly LanguageCode[] = ['ja', 'zh_Hant_TW', 'zh_CN'];

/** The separator of two words that are joined. */
export const wordGap = (code: LanguageCode) => (withoutBlanks.includes(code) ? '' : ' ');

/** Names in a row. */
export const joinNames = (code: LanguageCode, names: readonly string[]) =>
  names.join(withoutBlanks.includes(code) ? '、' : ', ');

/** Chinese and Japanese have wide brackets, which bring their own blanks along. */
export const inBrackets = (code: LanguageCode, text: string | number) =>
  withoutBlanks.includes(code) ? `（${text}）` : `(${text})`;

/** A label with something in brackets behind it, such as a number. */
export const withBrackets = (code: LanguageCode, label: string, text: string | number) =>
  `${label}${wordGap(code)}${inBrackets(code, text)}`;

/** The code as `Intl`, the browser and day.js expect it: "zh_Hant_TW" is "zh-Hant-TW". */
export function getLanguageTag(code: LanguageCode): string {
  return code.replaceAll('_', '-');
}
