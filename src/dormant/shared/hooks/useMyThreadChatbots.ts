import { useChatbotsByChatbotIds } from '@/api/chatbots/queries';
import { useMyChatbotThreads } from '@/api/threads/queries';

/**
 * The characters with whom the signed-in person has a room, in the order of the rooms. Each comes
 * once.
 */
export function useMyThreadChatbots() {
  const threads = useMyChatbotThreads();
  const ids = new Set(threads.data?.map(({ chatbotId }) => chatbotId));
  const lookUps = useChatbotsByChatbotIds([...ids]);
  const known = lookUps.flatMap(({ data }) => data ?? []);
  // People can already choose from the first characters while others are on their way.
  const isEnough = known.length > 0 || lookUps.every(({ data }) => data === null);
  const isLoading = lookUps.some((lookUp) => lookUp.isLoading);
  const failed = [threads, ...lookUps].filter(({ error }) => error);
  return {
    data: threads.data && isEnough ? known : undefined,
    error: isLoading ? null : failed[0]?.error,
    refetch: () => Promise.all(failed.map(({ refetch }) => refetch())),
  };
}
