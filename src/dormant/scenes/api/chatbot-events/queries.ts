/*
 * Reads chatbot events: a chatbot's public ones, the signed-in person's own, and a single one by
 * id. Both list queries cache the response as it came and sort it in `select`, so data read
 * straight from the cache is not yet sorted.
 */
import { useQuery } from '@tanstack/react-query';

import { sortChatbotEvents } from '@/api/chatbot-events/ChatbotEvent';
import { legacyChatbotEventApi } from '@/api/retired/legacyChatbotEventApi';
import { useAuthUserId } from '@/api/session/authState';

import { chatbotEventQueryKeys } from './queryKeys';

type EventsOf = { chatbotId: string };

/** Events that the creator has written for everybody who talks with the character. */
export const usePublicChatbotEvents = ({ chatbotId }: EventsOf) =>
  useQuery({
    queryKey: chatbotEventQueryKeys.chatbotStories({ chatbotId }),
    queryFn: () => legacyChatbotEventApi.getPublicChatbotEventsByChatbotId({ chatbotId }),
    select: sortChatbotEvents,
  });

/** Events that the signed-in person has written about the character and themselves. */
export function useMyChatbotEvents({ chatbotId }: EventsOf) {
  const uid = useAuthUserId();
  return useQuery({
    queryKey: chatbotEventQueryKeys.myChatbotEvents({ chatbotId }),
    // The query is disabled while `uid` is empty, so it does not run before a user id is known.
    queryFn: () => legacyChatbotEventApi.getMyChatbotEvents({ chatbotId, uid }),
    select: sortChatbotEvents,
    enabled: uid !== '',
  });
}

/**
 * An empty id keeps the query idle, so a caller may use this hook before it has an event.
 */
export const useChatbotEvent = ({ chatbotEventId }: { chatbotEventId: string }) =>
  useQuery({
    queryKey: chatbotEventQueryKeys.chatbotEvent({ chatbotEventId }),
    queryFn: () => legacyChatbotEventApi.getChatbotEventById({ chatbotEventId }),
    enabled: chatbotEventId !== '',
  });
