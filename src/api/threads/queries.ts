import { type QueryClient, queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';

import { withinLimit } from '@/platform/withinLimit';

import { askedUntilKnown } from '../cache/askedUntilKnown';
import { replaceRecord } from '../cache/patchRecord';
import { queryKeys } from '../cache/queryKeys';
import { prefetchChatbots } from '../chatbots/queries';
import { isMissing } from '../client/ApiError';
import { legacyChatbotThreadApi } from '../retired/legacyChatbotThreadApi';
import type { ChatbotThread } from './contract';
import { threadChanges } from './patch';
import { threadQueryKeys } from './queryKeys';
import { getAllMyChatbotThreads, getChatbotThreadById } from './requests';
import { sortChatbotThreads } from './sortChatbotThreads';

const ONE_DAY = 86_400_000;
/** Somebody who has pressed a button can do nothing else meanwhile. */
const LONGEST_WAIT = 15_000;

/** As many threads as are seen at first, and how long they may wait for their names. */
const FIRST_LOOK = { count: 11, patience: 500 };

/** The list appears with the names of its characters, unless those take their time. */
async function meetCharacters(client: QueryClient, threads: readonly ChatbotThread[]) {
  const first = sortChatbotThreads(threads).slice(0, FIRST_LOOK.count);
  const ids = first.map(({ chatbotId }) => chatbotId);
  await withinLimit(() => prefetchChatbots(client, ids), FIRST_LOOK.patience).catch(
    () => undefined,
  );
}

const myThreads = queryOptions({
  queryKey: queryKeys.chatbotThreads(),
  async queryFn({ client, queryKey, signal }) {
    const askedAt = Date.now();
    const asChanged = (thread: ChatbotThread) => threadChanges.receive(client, thread, askedAt);
    const all = await getAllMyChatbotThreads(async (threads, isLast) => {
      await meetCharacters(client, threads);
      // Drawn while the others are on their way. It has no age, since it is not the whole answer.
      if (isLast || signal.aborted || client.getQueryData(queryKey)) return;
      client.setQueryData(queryKey, threads.map(asChanged), { updatedAt: 0 });
    }, signal);
    return all.map(asChanged);
  },
  // The first screen finds the answer that was sent for before it was drawn.
  staleTime: 10_000,
});

/** For the start: the threads are on their way before a screen asks for them. */
export const prefetchChatbotThreads = (client: QueryClient) => client.prefetchQuery(myThreads);

/**
 * Asks anew for a list that is out of date: the last question for it has failed, or it is on its way and
 * was asked for before a change, which it would undo. Any other list stays.
 */
export const renewOutdatedList = (client: QueryClient) =>
  void client.refetchQueries({
    queryKey: myThreads.queryKey,
    exact: true,
    predicate: ({ state }) => state.isInvalidated || state.fetchStatus === 'fetching',
  });

const inOrder = (threads: ChatbotThread[]) => sortChatbotThreads(threads);

/** All threads of the signed-in person. Patches may upset the order, so each read sorts. */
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
        const thread = await threadChanges.newest(client, getChatbotThreadById(threadId));
        // The list holds the same record, and nobody else tells it what has changed there.
        replaceRecord(client, myThreads.queryKey, thread);
        return thread;
      } catch (error) {
        // Deleted elsewhere: nobody tells the list, so it is asked for as well.
        if (isMissing(error)) {
          void client.invalidateQueries({ queryKey: myThreads.queryKey, exact: true });
        }
        throw error;
      }
    },
    enabled: threadId !== '',
    // The parts of a room that read it appear one after the other.
    staleTime: 10_000,
  });

export function useChatbotThread(threadId: string) {
  const client = useQueryClient();
  return useQuery({
    ...threadById(threadId),
    // The list holds the same record, so a room that is opened from there need not wait for it.
    initialData: () => client.getQueryData(myThreads.queryKey)?.find(({ id }) => id === threadId),
    initialDataUpdatedAt: () => client.getQueryState(myThreads.queryKey)?.dataUpdatedAt,
    // Nothing can be sent from a room before its record is there.
    ...askedUntilKnown(client, queryKeys.chatbotThread(threadId)),
  });
}

/** The threads with one character, in the service's order. */
export const useChatbotThreadsByChatbotId = (chatbotId: string) =>
  useQuery({
    ...myThreads,
    select: (threads) => threads.filter((thread) => thread.chatbotId === chatbotId),
    enabled: chatbotId !== '',
  });

/**
 * All threads: at once if they are known, else as soon as the service tells them. It is also asked
 * after a change that may have been carried out or not.
 */
export const findMyChatbotThreads = (client: QueryClient) =>
  withinLimit(() => client.fetchQuery({ ...myThreads, staleTime: ONE_DAY }), LONGEST_WAIT);

/** What a person has set for the look of one room. The service keeps nothing of it. */
export const useChatbotThreadDisplaySetting = ({ threadId }: { threadId: string }) =>
  useQuery({
    queryKey: threadQueryKeys.chatbotThreadDisplaySetting({ chatbotThreadId: threadId }),
    queryFn: () =>
      legacyChatbotThreadApi.getChatbotThreadDisplaySetting({ chatbotThreadId: threadId }),
    enabled: threadId !== '',
  });

/** The threads of all people, for the team. */
export const useAllChatbotThreads = () =>
  useQuery({
    queryKey: threadQueryKeys.allChatbotThreads(),
    queryFn: () => legacyChatbotThreadApi.findChatbotThreads(),
  });
