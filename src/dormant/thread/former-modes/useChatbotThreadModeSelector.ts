import { useGlobalChatbotInstructionsByIds } from '@/api/chat-modes/formerModes';
import { serviceTime } from '@/api/client/serviceTime';
import { useChatbotThread } from '@/api/threads/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';

import { ChatbotThreadModeModal } from './ChatbotThreadModeModal';
import { offeredModes } from './rules';

const OFFERED_IDS = [
  'GLOBAL_CHATBOT_INSTRUCTIONS_10JAM_SONNET',
  'GLOBAL_CHATBOT_INSTRUCTIONS_2JAM_4O',
  'GLOBAL_CHATBOT_INSTRUCTIONS_5JAM_SONNET_V2',
  'GLOBAL_CHATBOT_INSTRUCTIONS_7JAM_LONG_SENTENCE',
  'STORY_LITE',
];

/** The choice between the former modes of a room. If there are none, nothing opens. */
export function useChatbotThreadModeSelector({ threadId }: { threadId: string }) {
  const { appLanguage } = useTranslations();
  const { data: thread } = useChatbotThread(threadId);
  const { data: instructions = [], isPending: isLoadingGlobalInstructions } =
    useGlobalChatbotInstructionsByIds(OFFERED_IDS);
  const { show } = useAsyncModal(ChatbotThreadModeModal);
  const selectedModelType = thread?.threadSettings?.modeId || 'LITE';
  return {
    selectedModelType,
    isLoadingGlobalInstructions,
    async handleShowModeSelector() {
      const threadModes = offeredModes(instructions, appLanguage, serviceTime());
      if (threadModes.length === 0) return;
      const selectedThread = threadModes.find(
        ({ mode, disabledLanguageCodes }) =>
          mode === selectedModelType && !disabledLanguageCodes?.includes(appLanguage),
      );
      await show({ threadModes, initialModeInfo: selectedThread, chatbotThreadId: threadId });
    },
  };
}
