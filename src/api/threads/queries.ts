import { type QueryClient, queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';

import { withinLimit } from '@/platform/withinLimit';

import { askedUntilKnown } from '../cache/askedUntilKnown';
import { replaceRecord } from '../cache/patchRecord';
import { queryKeys } from '../cache/queryKeys';
import { prefetchChatbots } from '../chatbots/queries';
import { isMissing } from '../client/ApiError';
import { readRoom } from '../messages/patch';
import { legacyChatbotThreadApi } from '../retired/legacyChatbotThreadApi';
import type { ChatbotThread } from './contract';
import { threadChanges } from './patch';
import { threadQueryKeys } from './queryKeys';
import { getAllMyChatbotThreads, getChatbotThreadById } from './requests';
import { sortChatbotThreads } from './sortChatbotThreads';

const ONE_DAY = 86_400_000;
/** The longest wait after a press, in milliseconds. Meanwhile, people can do nothing else. */
const LONGEST_WAIT = 15_000;

/**
 * The number of threads that are visible at first, and how many milliseconds they may wait for the
 * names of their characters.
 */
const FIRST_LOOK = { count: 11, patience: 500 };

/**
 * Fetches the characters of the first threads, so that the list appears with their names. If this
 * takes long, the list does not wait.
 */
async function meetCharacters(client: QueryClient, threads: readonly ChatbotThread[]) {
  const first = sortChatbotThreads(threads).slice(0, FIRST_LOOK.count);
  const ids = first.map(({ chatbotId }) => chatbotId);
  await withinLimit(() => prefetchChatbots(client, ids), FIRST_LOOK.patience).catch(
    () => undefined,
  );
}

/**
 * An event may have brought the end of a reply after the service was asked. Without this, the list
 * of rooms would say again that the character is writing.
 */
function withKnownReply(client: QueryClient, thread: ChatbotThread): ChatbotThread {
  const { id, lastMessage } = thread;
  if (lastMessage?.text !== '') return thread;
  const known = readRoom(client, id).items.find((each) => each.id === lastMessage.id);
  if (known?.status !== 'COMPLETED') return thread;
  return { ...thread, lastMessage: { ...lastMessage, text: known.message ?? '' } };
}

const myThreads = queryOptions({
  queryKey: queryKeys.chatbotThreads(),
  async queryFn({ client, queryKey, signal }) {
    const askedAt = Date.now();
    const asChanged = (thread: ChatbotThread) =>
      withKnownReply(client, threadChanges.receive(client, thread, askedAt));
    const all = await getAllMyChatbotThreads(async (threads, isLast) => {
      await meetCharacters(client, threads);
      // Shows the first part while the others are on their way. It has no age, since it is not the
      // whole list.
      if (isLast || signal.aborted || client.getQueryData(queryKey)) return;
      client.setQueryData(queryKey, threads.map(asChanged), { updatedAt: 0 });
    }, signal);
    return all.map(asChanged);
  },
  // The app fetches the list before the first screen opens, which then uses this answer.
  staleTime: 10_000,
});

/** For the start of the app, so that the threads are on their way before a screen needs them. */
export const prefetchChatbotThreads = (client: QueryClient) => client.prefetchQuery(myThreads);

/**
 * Fetches the list again if it is out of date: either the last request has failed, or one is on its
 * way that began before a change, and would undo it. Otherwise, this does nothing.
 */
export const renewOutdatedList = (client: QueryClient) =>
  void client.refetchQueries({
    queryKey: myThreads.queryKey,
    exact: true,
    predicate: ({ state }) => state.isInvalidated || state.fetchStatus === 'fetching',
  });

const inOrder = (threads: ChatbotThread[]) => sortChatbotThreads(threads);

/**
 * All threads of the signed-in person. Each read sorts them, since a patch may change their order.
 */
export const useMyChatbotThreads = () => useQuery({ ...myThreads, select: inOrder });

const byStatus = (threads: ChatbotThread[]) => ({
  hiddenChatbotThreads: inOrder(threads.filter(({ isHideThread }) => isHideThread)),
  visibleChatbotThreads: inOrder(threads.filter(({ isHideThread }) => !isHideThread)),
});

export const useMyChatbotThreadsByStatus = () => useQuery({ ...myThreads, select: byStatus });

export const threadById = (threadId: string) =>
  queryOptions({
    queryKey: queryKeys.chatbotThread(threadId),
    async queryFn({ client }) {
      try {
        const answer = await threadChanges.newest(client, getChatbotThreadById(threadId));
        const thread = withKnownReply(client, answer);
        // The list contains the same record, and nothing else updates it there.
        replaceRecord(client, myThreads.queryKey, thread);
        return thread;
      } catch (error) {
        // The thread was deleted on another phone. No event reports this to the list, so it is
        // fetched again, too.
        if (isMissing(error)) {
          void client.invalidateQueries({ queryKey: myThreads.queryKey, exact: true });
        }
        throw error;
      }
    },
    enabled: threadId !== '',
    // The parts of a room that need this record appear shortly after each other. They share one
    // request.
    staleTime: 10_000,
  });

export function useChatbotThread(threadId: string) {
  const client = useQueryClient();
  return useQuery({
    ...threadById(threadId),
    // The list contains the same record, so a room that people open from there does not have to
    // wait.
    initialData: () => client.getQueryData(myThreads.queryKey)?.find(({ id }) => id === threadId),
    initialDataUpdatedAt: () => client.getQueryState(myThreads.queryKey)?.dataUpdatedAt,
    // People cannot send anything in a room before its record has come.
    ...askedUntilKnown(client, queryKeys.chatbotThread(threadId)),
  });
}

/** The threads with one character, in the order of the service. */
export const useChatbotThreadsByChatbotId = (chatbotId: string) =>
  useQuery({
    ...myThreads,
    select: (threads) => threads.filter((thread) => thread.chatbotId === chatbotId),
    enabled: chatbotId !== '',
  });

/**
 * All threads: at once if they are known, otherwise after the service has sent them. If a change
 * got no answer, the list is fetched again, too.
 */
export const findMyChatbotThreads = (client: QueryClient) =>
  withinLimit(() => client.fetchQuery({ ...myThreads, staleTime: ONE_DAY }), LONGEST_WAIT);

/** The person's settings for the look of one room. The service no longer stores them. */
export const useChatbotThreadDisplaySetting = ({ threadId }: { threadId: string }) =>
  useQuery({
    queryKey: threadQueryKeys.chatbotThreadDisplaySetting({ chatbotThreadId: threadId }),
    queryFn: () =>
      legacyChatbotThreadApi.getChatbotThreadDisplaySetting({ chatbotThreadId: threadId }),
    enabled: threadId !== '',
  });

/** The threads of all people. Only for the team of the service. */
export const useAllChatbotThreads = () =>
  useQuery({
    queryKey: threadQueryKeys.allChatbotThreads(),
    queryFn: () => legacyChatbotThreadApi.findChatbotThreads(),
  });
