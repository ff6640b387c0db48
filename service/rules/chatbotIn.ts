import type { Chatbot } from '../../src/api/chatbots/contract';
import type { LanguageCode } from '../../src/api/client/contract';
import { sorrelElsewhere } from '../seed/characters/sorrelElsewhere';
import { spokenFor, writtenFor } from '../wording';

/** Who speaks with everybody in their own language. */
export const isGuide = (chatbotId: string) => chatbotId === 'sorrel';

/** A character as it stands before a reader of this language: the guide in it, the others in theirs. */
export function chatbotIn(language: LanguageCode | undefined, chatbot: Chatbot): Chatbot {
  const written = writtenFor(language);
  if (!isGuide(chatbot.id) || written === chatbot.languageCode) return chatbot;
  return { ...chatbot, ...sorrelElsewhere[written], languageCode: written };
}

const FOREIGN = 2;

/**
 * Puts those first who speak a reader's language, and the others after them, each in their order.
 * Foreign originals lose their mark: clients show whoever is marked before everybody else.
 */
export function nearestFirst(language: LanguageCode, chatbots: Chatbot[]): Chatbot[] {
  const distance = (chatbot: Chatbot) => {
    if (isGuide(chatbot.id) || chatbot.languageCode === language) return 0;
    return chatbot.languageCode === spokenFor(language) ? 1 : FOREIGN;
  };
  return chatbots
    .map((chatbot) => chatbotIn(language, chatbot))
    .map((chatbot) => (distance(chatbot) < FOREIGN ? chatbot : { ...chatbot, isOriginal: false }))
    .sort((one, other) => distance(one) - distance(other));
}
