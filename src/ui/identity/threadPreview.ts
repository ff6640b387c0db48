import type { ChatbotThread } from '@/api/threads/contract';
import type { Texts } from '@/i18n/texts';

/** In the room these letters are slanted or bold; here they are only read. */
const withoutMarks = (text: string) => text.replace(/(\*{1,2})([^*]+)\1/g, '$2');

/** What was said last in a thread, for its row in a list. */
export const threadPreview = ({ messageCount, lastMessage }: ChatbotThread, texts: Texts) =>
  messageCount
    ? withoutMarks(lastMessage?.text ?? '') || `(${texts.writing_message})`
    : texts.new_chat_opened;
