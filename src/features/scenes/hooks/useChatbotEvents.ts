import { useMyChatbotEvents, usePublicChatbotEvents } from '@/api/chatbot-events/queries';
import { useChatbotById } from '@/api/chatbots/queries';
import { useAuthUserId } from '@/api/session/authState';

/** The events of a character by their kind, none where they could not be loaded. */
export function useChatbotEvents(chatbotId: string) {
  const publicEvents = usePublicChatbotEvents({ chatbotId });
  const myEvents = useMyChatbotEvents({ chatbotId });
  const { data: chatbot } = useChatbotById({ chatbotId });
  const userId = useAuthUserId();
  return {
    events: { PUBLIC: publicEvents.data ?? [], PRIVATE: myEvents.data ?? [] },
    isLoading: publicEvents.isLoading || myEvents.isLoading,
    /** Only the creator changes the public events. */
    isChatbotOwner: chatbot?.uid === userId,
  };
}
