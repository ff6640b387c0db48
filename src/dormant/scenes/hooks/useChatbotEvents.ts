import { useChatbotById } from '@/api/chatbots/queries';
import { useAuthUserId } from '@/api/session/authState';

import { useMyChatbotEvents, usePublicChatbotEvents } from '../api/chatbot-events/queries';

/** The events of a character, grouped by kind. If they could not be loaded, there are none. */
export function useChatbotEvents(chatbotId: string) {
  const publicEvents = usePublicChatbotEvents({ chatbotId });
  const myEvents = useMyChatbotEvents({ chatbotId });
  const { data: chatbot } = useChatbotById({ chatbotId });
  const userId = useAuthUserId();
  return {
    events: { PUBLIC: publicEvents.data ?? [], PRIVATE: myEvents.data ?? [] },
    isLoading: publicEvents.isLoading || myEvents.isLoading,
    /** Only the creator can change the public events. */
    isChatbotOwner: chatbot?.uid === userId,
  };
}
