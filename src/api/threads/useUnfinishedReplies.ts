import {
  type QueryClient,
  QueryObserver,
  skipToken,
  useQueries,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect } from 'react';

import { queryKeys } from '../cache/queryKeys';
import { pauseToldBy } from '../client/ApiError';
import { serviceTime } from '../client/serviceTime';
import { LATEST_REPLY } from '../messages/cachedRoom';
import type { ChatbotMessage } from '../messages/contract';
import { chatbotRoom } from '../messages/queries';
import type { UnansweredMessages } from '../messages/road/RoomFeed';
import { messageRoadOf } from '../messages/useMessageRoad';
import type { ChatbotThread } from './contract';
import { threadById } from './queries';
import { showLastMessage } from './showLastMessage';

const SHORTEST_PAUSE = 4_000;

const isBeingWritten = ({ messageCount, lastMessage }: ChatbotThread) =>
  Boolean(messageCount) && lastMessage?.text === '';

/** Whether the person's own message is the newest one that the phone knows. */
const isWaitedFor = ({ lastMessage }: ChatbotThread, sent?: ChatbotMessage) =>
  sent !== undefined &&
  (lastMessage?.id === sent.id || (lastMessage?.createdAt ?? 0) < sent.createdAt);

/**
 * The longer a reply takes, the less often the app asks for it. The pause grows in steps, since it
 * is calculated at each render, and another value would restart the timer.
 */
const pauseSince =
  (begunAt: number) =>
  ({ state: { error } }: { state: { error: unknown } }) => {
    const age = serviceTime() - begunAt;
    const steps = Math.floor(Math.log2(Math.max(1, age / (10 * SHORTEST_PAUSE))));
    return age < LATEST_REPLY && Math.max(SHORTEST_PAUSE * 2 ** steps, pauseToldBy(error));
  };

/**
 * A reply also changes how close the two are, so the room asks for its record when it opens next. The
 * list doesn't ask: if the service changed the record later than the message, it would ask in a
 * circle.
 */
async function outdateRecord(client: QueryClient, threadId: string) {
  const record = { queryKey: queryKeys.chatbotThread(threadId), exact: true };
  // An answer that is on its way may be older than the reply.
  const { promise } = client.getQueryCache().find(record) ?? {};
  await promise?.catch(() => {});
  await client.invalidateQueries({ ...record, refetchType: 'none' });
}

/** Keeps the messages of a room up to date, and shows the last one in the lists of rooms. */
function followRoom(client: QueryClient, threadId: string): () => void {
  const room = new QueryObserver(client, chatbotRoom(threadId));
  const stopShowing = room.subscribe(() => showLastMessage(client, threadId));
  const leave = messageRoadOf(client).feed(threadId).follow();
  return () => {
    stopShowing();
    leave();
    void outdateRecord(client, threadId);
  };
}

/**
 * Brings replies that were missing or unfinished when the person left the room. Their events may
 * get lost, so the service is also asked for them.
 */
export function useUnfinishedReplies(threads: readonly ChatbotThread[] = []) {
  const { data: unanswered = {} } = useQuery<UnansweredMessages>({
    queryKey: queryKeys.unansweredMessages(),
    queryFn: skipToken,
    gcTime: Infinity,
  });
  const unfinished = threads.flatMap((thread) => {
    const sent = unanswered[thread.id];
    if (!isBeingWritten(thread) && !isWaitedFor(thread, sent)) return [];
    const begunAt = Math.max(thread.lastMessage?.createdAt ?? 0, sent?.createdAt ?? 0);
    return [{ id: thread.id, begunAt }];
  });
  const awaited = useQueries({
    queries: unfinished.map(({ id, begunAt }) => ({
      ...threadById(id),
      refetchInterval: pauseSince(begunAt),
      // At first, `followRoom` asks for the messages, and they say whether the reply has come.
      refetchOnMount: false,
      // This query runs again soon anyway.
      retry: false,
    })),
    // The rooms whose replies can still come. This runs again after each answer, so it ends in time.
    // They have a fixed order, since a new order of the list would begin all subscriptions again.
    combine: () =>
      unfinished
        .filter(({ begunAt }) => serviceTime() - begunAt < LATEST_REPLY)
        .map(({ id }) => id)
        .sort(),
  });
  const client = useQueryClient();
  useEffect(() => {
    const ends = awaited.map((id) => followRoom(client, id));
    return () => ends.forEach((end) => end());
  }, [client, awaited]);
}
