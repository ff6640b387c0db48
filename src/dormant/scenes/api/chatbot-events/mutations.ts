/*
 * Writes changes to chatbot events through the legacy API and pairs each write with the query keys
 * whose cached data it affects. The variables of a mutation supply both the request and the keys.
 */
import { mutationHook } from '@/api/cache/mutationHook';
import type { ChatbotEvent } from '@/api/chatbot-events/ChatbotEvent';
import { legacyChatbotEventApi } from '@/api/retired/legacyChatbotEventApi';

import { chatbotEventQueryKeys } from './queryKeys';

type Fields = Partial<Omit<ChatbotEvent, 'id' | 'createdAt' | 'order'>>;
type Address = { chatbotId: string; chatbotEventId: string };

/**
 * Names both lists of a chatbot, because an `Address` does not tell which of them holds the event.
 */
const listsOf = ({ chatbotId }: { chatbotId: string }) => [
  chatbotEventQueryKeys.myChatbotEvents({ chatbotId }),
  chatbotEventQueryKeys.chatbotStories({ chatbotId }),
];

/** Resolves with the id of the new event. */
export const useCreateChatbotEventMutation = mutationHook(
  ({ data }: { data: Fields & { chatbotId: string } }) =>
    legacyChatbotEventApi.createChatbotEvent({ data }),
  ({ data }) => listsOf(data),
);

/**
 * Adds the key of the single event, since `useChatbotEvent` caches it apart from the lists.
 */
export const useUpdateChatbotEventMutation = mutationHook(
  (change: Address & { data: Fields }) => legacyChatbotEventApi.updateChatbotEvent(change),
  ({ chatbotId, chatbotEventId }) => [
    ...listsOf({ chatbotId }),
    chatbotEventQueryKeys.chatbotEvent({ chatbotEventId }),
  ],
);

export const useDeleteChatbotEventMutation = mutationHook(
  (event: Address) => legacyChatbotEventApi.deleteChatbotEvent(event),
  listsOf,
  { failure: 'ui.delete_failed', blocksScreen: true },
);

type NewOrder = { chatbotId: string; orderedEvents: Pick<ChatbotEvent, 'id' | 'order'>[] };

/**
 * The request carries only `orderedEvents`. `chatbotId` is needed all the same, because `listsOf`
 * builds the keys from it.
 */
export const useUpdateChatbotEventOrdersMutation = mutationHook(
  ({ orderedEvents }: NewOrder) =>
    legacyChatbotEventApi.updateChatbotEventOrders({ orderedEvents }),
  listsOf,
  { failure: 'ui.save_failed', blocksScreen: true },
);
