import { useChatbotsByChatbotIds } from '../chatbots/queries';
import { useMyChatbotThreads } from './queries';

/** The characters whom the signed-in person has a room with, each once, in the order of the rooms. */
export function useMyThreadChatbots() {
  const { data: threads, error, refetch } = useMyChatbotThreads();
  const ids = new Set(threads?.map(({ chatbotId }) => chatbotId));
  const lookUps = useChatbotsByChatbotIds([...ids]);
  const known = lookUps.flatMap(({ data }) => data ?? []);
  // The first ones can be chosen from while others are still on their way.
  const isWaiting = known.length === 0 && lookUps.some(({ isLoading }) => isLoading);
  return { data: threads && !isWaiting ? known : undefined, error, refetch };
}
