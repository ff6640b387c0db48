import type { ChatbotThread } from '@/api/threads/contract';
import type { Texts } from '@/i18n/texts';

/** In the room the marks make letters slanted or bold; in a row of two lines the words count. */
const wordsOf = (text: string) => text.replace(/(\*{1,2})([^*]+)\1/g, '$2').replace(/\s+/g, ' ');

/** What was said last in a thread, for its row in a list. */
export const threadPreview = ({ messageCount, lastMessage }: ChatbotThread, texts: Texts) =>
  messageCount
    ? wordsOf(lastMessage?.text ?? '') || `(${texts.writing_message})`
    : texts.new_chat_opened;
