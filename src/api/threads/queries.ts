import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { useAuthUserId } from '../session/authState';
import type { ChatbotThread } from './contract';
import { getChatbotThreadById, getMyChatbotThreads } from './requests';
import { sortChatbotThreads } from './sortChatbotThreads';

const myThreads = {
  queryKey: queryKeys.chatbotThreads(),
  queryFn: () => getMyChatbotThreads({ limit: 300 }),
};

const inOrder = (threads: ChatbotThread[]) => sortChatbotThreads(threads);

/** The first 300 threads of the signed-in person. Patches may upset the order, so each read sorts. */
export const useMyChatbotThreads = () => useQuery({ ...myThreads, select: inOrder });

const byStatus = (threads: ChatbotThread[]) => ({
  hiddenChatbotThreads: inOrder(threads.filter(({ isHideThread }) => isHideThread)),
  visibleChatbotThreads: inOrder(threads.filter(({ isHideThread }) => !isHideThread)),
});

export const useMyChatbotThreadsByStatus = () => useQuery({ ...myThreads, select: byStatus });

export const useChatbotThread = (threadId: string) =>
  useQuery({
    queryKey: queryKeys.chatbotThread(threadId),
    queryFn: () => getChatbotThreadById(threadId),
    enabled: threadId !== '',
    // The parts of a room that read it appear one after the other.
    staleTime: 10_000,
  });

/** The threads with one character, in the service's order. */
export function useChatbotThreadsByChatbotId(chatbotId: string) {
  const userId = useAuthUserId();
  return useQuery({
    queryKey: queryKeys.chatbotThreadsByChatbotId({ userId, chatbotId }),
    queryFn: () => getMyChatbotThreads({ limit: 500 }),
    select: (threads) => threads.filter((thread) => thread.chatbotId === chatbotId),
    enabled: chatbotId !== '' && userId !== '',
  });
}
