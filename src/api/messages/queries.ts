import { queryOptions, skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { queryKeys } from '../cache/queryKeys';
import { unlessGone } from '../client/unlessGone';
import { emptyRoom, type CachedRoom } from './cachedRoom';
import { readRoom } from './patch';
import { messageQueryKeys } from './queryKeys';
import { getChatbotMessage, type MessageAddress } from './requests';
import { useMessageRoad } from './useMessageRoad';

export const chatbotRoom = (threadId: string) =>
  queryOptions<CachedRoom>({
    queryKey: messageQueryKeys.chatbotMessages({ threadId }),
    // Only `changeRoom` writes this entry. If the query fetched anything itself, it would undo live
    // events.
    queryFn: skipToken,
    structuralSharing: false,
    // The messages stay in the cache, so that people who come back find them at once.
    gcTime: Infinity,
  });

/** Keeps the messages of a room up to date while the component is mounted. */
export function useRoomFeed(threadId: string) {
  const feed = useMessageRoad().feed(threadId);

  useEffect(() => feed.follow(), [feed]);
}

/** The messages of a room, oldest first. Its screen keeps them up to date with `useRoomFeed`. */
export function useChatbotMessages({ threadId }: { threadId: string }) {
  const feed = useMessageRoad().feed(threadId);
  const { data: room = emptyRoom } = useQuery(chatbotRoom(threadId));
  return { room, loadOlder: () => feed.loadOlder(), refresh: () => feed.refresh() };
}

/**
 * Derives one value from a room. The component only renders when this value changes, not with every
 * message.
 */
export function useRoomFact<Fact>(threadId: string, select: (room: CachedRoom) => Fact): Fact {
  const { data } = useQuery({ ...chatbotRoom(threadId), select });
  return data === undefined ? select(emptyRoom) : data;
}

/** A single message, for screens outside its room. */
export const useChatbotMessageById = ({
  threadId,
  messageId,
  staleTime,
}: MessageAddress & { staleTime?: number }) =>
  useQuery({
    queryKey: queryKeys.chatbotMessageById({ threadId, messageId }),
    queryFn: () => unlessGone(() => getChatbotMessage({ threadId, messageId })),
    enabled: messageId !== '',
    staleTime,
  });

/**
 * Returns a function that reads a room, for example after a press. The component does not render
 * when the room changes.
 */
export function useReadRoom(threadId: string): () => CachedRoom {
  const client = useQueryClient();
  return () => readRoom(client, threadId);
}
