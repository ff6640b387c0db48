import { useChatbotThreadsByChatbotId } from '@/api/threads/queries';

/** The person's chats with a character. Who asks before they are known waits for them. */
export function useChatsWith(chatbotId: string) {
  const { data: chats, isPending, refetch } = useChatbotThreadsByChatbotId(chatbotId);
  return {
    chats,
    isPending,
    async findChats() {
      if (chats) return chats;
      const { data, error } = await refetch({ cancelRefetch: false });
      if (!data) throw error;
      return data;
    },
  };
}
