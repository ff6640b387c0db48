import { useChatbotById } from '@/api/chatbots/queries';
import type { ChatbotThread } from '@/api/threads/contract';
import { getChatbotName } from '@/entities/character/useChatbotName';
import { useTranslations } from '@/i18n/useTranslations';

/** What a thread is called: by the person, else after its character. */
export function useThreadTitle({ chatbotId, title }: Pick<ChatbotThread, 'chatbotId' | 'title'>) {
  const { appLanguage, translations } = useTranslations();
  const { data: chatbot } = useChatbotById({ chatbotId });
  // One whose making broke off has no name.
  const isGone = chatbot !== undefined && !chatbot?.name;
  if (isGone) return { isGone, title: translations.deleted_character };
  return {
    isGone,
    title: title || getChatbotName(chatbot, appLanguage) || translations.loading,
  };
}
