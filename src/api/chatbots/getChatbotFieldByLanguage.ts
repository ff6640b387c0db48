import type { LanguageCode } from '../client/contract';
import type { Chatbot } from './contract';

/** What a character's field says to readers of a language: so far its creator's own words for all. */
export function getChatbotFieldByLanguage<Field extends keyof Chatbot>(
  chatbot: Chatbot | null | undefined,
  _language: LanguageCode,
  fieldName: Field,
): Chatbot[Field] | undefined {
  return chatbot?.[fieldName];
}
