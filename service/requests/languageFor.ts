import type { LanguageCode } from '../../src/api/client/contract';
import { isLanguage } from './fieldsOf';

/** A browser's "zh-TW" carries no script. */
const traditional = /^zh-(hant|tw|hk|mo)/i;

function codeOf(tag: string): LanguageCode | undefined {
  if (traditional.test(tag)) return 'zh_Hant_TW';
  const [language = ''] = tag.toLowerCase().split(/[-;]/);
  const code = language === 'zh' ? 'zh_CN' : language;
  return isLanguage(code) ? code : undefined;
}

/** What somebody reads: the language of their record, else the first one that their browser wants. */
export function languageFor(
  person: { languageCode?: LanguageCode } | undefined,
  accepted = '',
): LanguageCode {
  return (
    person?.languageCode ??
    accepted
      .split(/\s*,\s*/)
      .map(codeOf)
      .find((code) => code !== undefined) ??
    'en'
  );
}
