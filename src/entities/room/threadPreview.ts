import type { ChatbotThread } from '@/api/threads/contract';
import { inBrackets, type LanguageCode } from '@/i18n/languages';
import type { Texts } from '@/i18n/texts';
import { withoutMarks } from '@/ui/chat/withoutMarks';

/** What was said last in a thread, for its row in a list. */
export const threadPreview = (
  { messageCount, lastMessage }: ChatbotThread,
  { appLanguage, translations }: { appLanguage: LanguageCode; translations: Texts },
) =>
  messageCount
    ? withoutMarks(lastMessage?.text ?? '') || inBrackets(appLanguage, translations.writing_message)
    : translations.new_chat_opened;
