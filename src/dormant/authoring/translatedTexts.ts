import type { Chatbot } from '@/api/chatbots/contract';
import type { LanguageCode } from '@/i18n/languages';

/** The languages into which a character can be translated, in the order of the list. */
const translationLanguages: readonly LanguageCode[] = [
  'ko',
  'ja',
  'en',
  'zh_Hant_TW',
  'zh_CN',
  'th',
  'es',
];

export type TranslatedText = { languageCode: LanguageCode; text: string };

/**
 * A field of the character in another language, translated by hand or by the service. Empty if
 * there is no translation.
 */
export function translatedText(
  { translatedInstructionInfos }: Chatbot,
  fieldName: string,
  languageCode: LanguageCode,
): TranslatedText {
  const fields: Readonly<Record<string, unknown>> =
    translatedInstructionInfos?.[languageCode] ?? {};
  const text = fields[fieldName];
  return { languageCode, text: typeof text === 'string' ? text : '' };
}

const ownLanguage = ({ languageCode }: Chatbot) => languageCode || 'ko';

/** The translations that were written by hand. */
export const handWrittenTexts = (chatbot: Chatbot, fieldName: string): TranslatedText[] =>
  (chatbot.fixedTranslatedFields?.[fieldName] ?? [])
    .filter((code) => code !== ownLanguage(chatbot))
    .map((code) => translatedText(chatbot, fieldName, code));

/** The languages for which there is no translation yet. */
export const languagesLeft = (chatbot: Chatbot, taken: readonly TranslatedText[]) =>
  translationLanguages.filter(
    (code) =>
      code !== ownLanguage(chatbot) && !taken.some(({ languageCode }) => languageCode === code),
  );
