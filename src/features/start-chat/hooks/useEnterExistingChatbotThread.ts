import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { useChatsWith } from './useChatsWith';
import { type NewThreadOptions, useCreateNewThread } from './useCreateNewThread';

/** Opens the first chat with a character without asking, or starts one. */
export function useEnterExistingChatbotThread({
  chatbotId,
  situationDescription,
}: Omit<NewThreadOptions, 'title'>) {
  const navigation = useScreenNavigation();
  const { chats: chattingThreads = [], findChats } = useChatsWith(chatbotId);
  const { handleCreateNewThread } = useCreateNewThread({ chatbotId, situationDescription });

  return {
    chattingThreads,
    async handleEnterChattingThread(): Promise<void> {
      const [first] = await findChats();
      const threadId = first?.id ?? (await handleCreateNewThread());
      if (threadId) navigation.navigate('ChatbotThread', { threadId });
    },
  };
}
