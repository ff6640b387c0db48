/*
 * Starts, changes and ends the friendship between the signed-in person and a character, and names
 * the cached queries that each change makes stale. Adding is the one change that shows in the
 * cache before the server answers. The other hooks leave the cache alone until their request has
 * succeeded.
 */
import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';

import { mutationHook } from '@/api/cache/mutationHook';
import { queryKeys } from '@/api/cache/queryKeys';
import type { Chatbot } from '@/api/chatbots/contract';
import { patchChatbot } from '@/api/chatbots/patch';
import { contactQueryKeys } from '@/api/contacts/queryKeys';
import { legacyChatbotContactApi } from '@/api/retired/legacyChatbotContactApi';
import { getAuthUserId } from '@/api/session/authState';
import { useOptimisticMutation } from '@/dormant/shared/api/cache/useOptimisticMutation';

/**
 * The user id is read when a request is made, not when a hook renders, so it belongs to whoever is
 * signed in at that moment.
 */
const contactWith = (chatbotId: string) => ({ userId: getAuthUserId(), chatbotId });

/**
 * The same contact is cached in two lists and on its own. A change that touches all three has to
 * refresh them together, or they would disagree.
 */
const keysOfContact = (chatbotId: string) => [
  contactQueryKeys.myChatbotContacts(),
  contactQueryKeys.myRecentUpdatedOrAddedChatbotContacts(),
  contactQueryKeys.chatbotContact(chatbotId),
];

const refreshContact = (client: QueryClient, chatbotId: string) =>
  Promise.all(keysOfContact(chatbotId).map((queryKey) => client.invalidateQueries({ queryKey })));

/** Makes a character a friend. The number of its friends grows at once. */
export function useAddChatbotContactMutation() {
  const client = useQueryClient();
  return useOptimisticMutation({
    mutationFn: (chatbotId: string) =>
      legacyChatbotContactApi.addChatbotContact(contactWith(chatbotId)),
    meta: { success: 'app.contact.toast.added' },
    queryKeys: (chatbotId) => [queryKeys.chatbot(chatbotId)],
    // Raises the count by one ahead of the answer: 41 becomes 42. If no count is cached, it starts
    // from 0 and gives 1.
    change(_client, chatbotId) {
      const chatbot = client.getQueryData<Chatbot>(queryKeys.chatbot(chatbotId));
      return patchChatbot(client, chatbotId, {
        chatbotFriendCount: (chatbot?.chatbotFriendCount ?? 0) + 1,
      });
    },
    onSuccess: (_answer, chatbotId) => refreshContact(client, chatbotId),
  });
}

/**
 * The character is among the keys because its record holds the number of friends, which isn't
 * lowered in advance here.
 */
export const useDeleteChatbotContactMutation = mutationHook(
  (chatbotId: string) => legacyChatbotContactApi.deleteChatbotContact(contactWith(chatbotId)),
  (chatbotId) => [...keysOfContact(chatbotId), queryKeys.chatbot(chatbotId)],
  { success: 'app.contact.toast.deleted' },
);

/**
 * Removes the mark for news from a friend. Nobody presses for this, so nobody reads about a
 * failure.
 */
export const useRemoveBadgeChatbotContactMutation = (chatbotId: string) =>
  useMutation({
    meta: { failure: null },
    mutationFn: () => legacyChatbotContactApi.removeBadgeFromChatbotContact(contactWith(chatbotId)),
    // Returning the promise keeps the mutation pending until the active contact queries have been
    // fetched again.
    onSuccess: (_answer, _nothing, _result, { client }) => refreshContact(client, chatbotId),
  });

/** After this, the friend shows its creator's status message again. */
export const useRemoveStatusMessageChatbotContactMutation = mutationHook(
  (chatbotId: string) =>
    legacyChatbotContactApi.removeStatusMessageFromChatbotContact(contactWith(chatbotId)),
  (chatbotId) => [
    contactQueryKeys.myChatbotContacts(),
    contactQueryKeys.chatbotContact(chatbotId),
    queryKeys.chatbot(chatbotId),
  ],
  { failure: null },
);
