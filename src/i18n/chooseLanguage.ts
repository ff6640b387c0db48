import { isLanguageCode, type LanguageCode } from './languages';

type Sources = {
  /** `languageCode` of the signed-in person's record. */
  record?: string | null;
  /** What was chosen on this device. */
  stored?: string | null;
  /** Tag of the first language in the phone's settings, such as "en-GB". */
  system?: string | null;
};

const traditionalRegions = ['TW', 'HK', 'MO'];

/** The language to start in. A code that the app doesn't know counts as none. */
export function chooseLanguage({ record, stored, system }: Sources): LanguageCode {
  if (isLanguageCode(record)) return record;
  if (isLanguageCode(stored)) return stored;
  return languageOfTag(system ?? '');
}

function languageOfTag(tag: string): LanguageCode {
  const [language, ...details] = tag.split('-');
  if (isLanguageCode(language)) return language;
  if (language !== 'zh' || details.includes('Hans')) return 'zh_CN';
  // Browsers say "zh-TW", without the script.
  const isTraditional =
    details.includes('Hant') || details.some((detail) => traditionalRegions.includes(detail));
  return isTraditional ? 'zh_Hant_TW' : 'zh_CN';
}
