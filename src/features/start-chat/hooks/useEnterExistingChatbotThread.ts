import { useChatbotThreadsByChatbotId } from '@/api/threads/queries';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { type NewThreadOptions, useCreateNewThread } from './useCreateNewThread';

/** Opens the first chat with a character without asking, or starts one. */
export function useEnterExistingChatbotThread({
  chatbotId,
  situationDescription,
}: Omit<NewThreadOptions, 'title'>) {
  const navigation = useScreenNavigation();
  const { data: chattingThreads = [] } = useChatbotThreadsByChatbotId(chatbotId);
  const { handleCreateNewThread } = useCreateNewThread({ chatbotId, situationDescription });

  return {
    chattingThreads,
    async handleEnterChattingThread(): Promise<void> {
      const threadId = chattingThreads[0]?.id ?? (await handleCreateNewThread());
      if (threadId) navigation.navigate('ChatbotThread', { threadId });
    },
  };
}
