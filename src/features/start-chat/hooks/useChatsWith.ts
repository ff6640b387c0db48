import { useChatbotThreadsByChatbotId } from '@/api/threads/queries';

/** The person's chats with a character. Who asks before they are known waits for them. */
export function useChatsWith(chatbotId: string) {
  const { data: chats, refetch } = useChatbotThreadsByChatbotId(chatbotId);
  return {
    chats: chats ?? [],
    findChats: async () => chats ?? (await refetch({ cancelRefetch: false })).data ?? [],
  };
}
