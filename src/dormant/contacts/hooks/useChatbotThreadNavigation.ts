import { useChatbotById } from '@/api/chatbots/queries';

import { useChatsWith } from '@/features/start-chat/hooks/useChatsWith';
import { useEnterExistingChatbotThread } from '@/features/start-chat/hooks/useEnterExistingChatbotThread';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

type Ways = {
  chatbotId: string;
  /** If the person has several chats, they choose one. By default, the first one opens. */
  showMultiThreads?: boolean;
  /** Before a first chat, a character with a code opens its profile, which asks for the code. */
  needCodeVerification?: boolean;
};

/** Opens the person's chat with a character that is their friend. */
export function useChatbotThreadNavigation({
  chatbotId,
  showMultiThreads = false,
  needCodeVerification = false,
}: Ways) {
  const navigation = useScreenNavigation();
  const { data: chatbot, refetch: findChatbot } = useChatbotById({ chatbotId });
  const { findChats } = useChatsWith(chatbotId);
  const { handleEnterChattingThread } = useEnterExistingChatbotThread({ chatbotId });

  async function asksForCode() {
    const known = chatbot ?? (await findChatbot({ cancelRefetch: false })).data;
    return Boolean(known?.chattingCode);
  }

  return {
    async handleNavigateToChatbotThread(): Promise<void> {
      const chats = await findChats();
      if (showMultiThreads && chats.length > 1) {
        navigation.navigate('ChatbotThreadList', { chatbotId });
      } else if (needCodeVerification && chats.length === 0 && (await asksForCode())) {
        navigation.navigate('ChatbotSocialProfile', { chatbotId });
      } else {
        await handleEnterChattingThread();
      }
    },
  };
}
