import { focusManager, skipToken, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { queryKeys } from '../cache/queryKeys';
import { getChatbotMessage, type MessageAddress } from './requests';
import { emptyRoom, type Room } from './room';
import { useMessageRoad } from './useMessageRoad';

/** The messages of a room, oldest first, kept as the service has them while this is mounted. */
export function useChatbotMessages({ threadId }: { threadId: string }) {
  const feed = useMessageRoad().feed(threadId);

  useEffect(() => {
    const leave = feed.follow();
    const unsubscribe = focusManager.subscribe((isFocused) => {
      if (isFocused) void feed.refresh();
    });
    return () => {
      unsubscribe();
      leave();
    };
  }, [feed]);

  // The feed alone writes it: a query that fetched by itself would undo live events.
  const { data: room = emptyRoom } = useQuery<Room>({
    queryKey: queryKeys.chatbotMessages({ threadId }),
    queryFn: skipToken,
    structuralSharing: false,
    // Whoever comes back finds the room as they left it.
    gcTime: Infinity,
  });
  return { room, loadOlder: () => feed.loadOlder(), refresh: () => feed.refresh() };
}

/** A single message, for who shows it outside of its room. */
export const useChatbotMessageById = ({ threadId, messageId }: MessageAddress) =>
  useQuery({
    queryKey: queryKeys.chatbotMessageById({ threadId, messageId }),
    queryFn: ({ signal }) => getChatbotMessage({ threadId, messageId }, signal),
    enabled: messageId !== '',
  });
