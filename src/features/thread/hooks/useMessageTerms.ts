import type { MessageTerms } from '@/api/messages/road/Composer';
import { useChatbotThread } from '@/api/threads/queries';
import { useTranslations } from '@/i18n/useTranslations';

import { useChatbotThreadStateContext } from '../components/ChatbotThreadStateContext';

/** How a message that is sent from this room is to be answered. */
export function useMessageTerms(): MessageTerms {
  const { threadId, chatbotId, multiProfileId, threadType } = useChatbotThreadStateContext();
  const { data: thread } = useChatbotThread(threadId);
  const { appLanguage } = useTranslations();
  return {
    chatbotId,
    userChatbotId: null,
    modelType: thread?.threadSettings?.modeId || 'LITE',
    photoUrls: [],
    languageCode: appLanguage,
    threadType: threadType ?? 'PREMIUM',
    multiProfileId,
    intimacyLevel: thread?.intimacyLevel ?? 1,
  };
}
