import type { LanguageCode } from '../../src/api/client/contract';
import { isLanguage } from './fieldsOf';

/** A browser's "zh-TW" carries no script. */
const traditional = /^zh-(hant|tw|hk|mo)/i;

/** The app's language on such a device: Chinese where it doesn't have the device's own. */
function languageOfTag(tag: string): LanguageCode {
  if (traditional.test(tag)) return 'zh_Hant_TW';
  const [language] = tag.toLowerCase().split('-');
  return isLanguage(language) ? language : 'zh_CN';
}

/**
 * What somebody reads: the language of their record, else the first one that their browser wants.
 * Phones name none. Store no such guess in a record: the app would take its language from there.
 */
export function languageFor(
  person: { languageCode?: LanguageCode } | undefined,
  accepted = '',
): LanguageCode {
  const [first] = accepted.match(/^[\w-]+/) ?? [];
  return person?.languageCode ?? (first ? languageOfTag(first) : 'en');
}
