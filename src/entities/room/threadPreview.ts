import type { ChatbotThread } from '@/api/threads/contract';
import type { Texts } from '@/i18n/texts';
import { withoutMarks } from '@/ui/chat/withoutMarks';

/** What was said last in a thread, for its row in a list. */
export const threadPreview = ({ messageCount, lastMessage }: ChatbotThread, texts: Texts) =>
  messageCount
    ? withoutMarks(lastMessage?.text ?? '') || `(${texts.writing_message})`
    : texts.new_chat_opened;
