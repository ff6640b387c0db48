/*
 * Wraps the retired message calls in query and mutation hooks, so that their answers share the
 * cache keys of the rest of the app. The queries wait until they have an id, and the mutations
 * name the cached message or room that they affect.
 */
import { useMutation, useQuery } from '@tanstack/react-query';

import { mutationHook } from '@/api/cache/mutationHook';
import { queryKeys } from '@/api/cache/queryKeys';
import { messageQueryKeys } from '@/api/messages/queryKeys';
import type { MessageAddress } from '@/api/messages/requests';
import { legacyMessageApi } from '@/api/retired/legacyMessageApi';

/** Operations for single messages that the service no longer offers. */

export const useFetchPrevMessagesMutation = () =>
  useMutation({ mutationFn: legacyMessageApi.getPrevChatbotMessages });

/** The other replies to the same message. */
export const useVariantChatbotMessages = (
  variants: MessageAddress & { variantCollectionName: string },
) =>
  useQuery({
    queryKey: messageQueryKeys.variantChatbotMessages(variants),
    // An empty messageId keeps this query disabled, so a caller can use the hook before it knows
    // the message.
    queryFn: () => legacyMessageApi.getVariantChatbotMessages(variants),
    enabled: variants.messageId !== '',
  });

export const useMessageTestById = ({ messageTestId }: { messageTestId: string }) =>
  useQuery({
    queryKey: messageQueryKeys.messageTestById({ messageTestId }),
    queryFn: () => legacyMessageApi.getMessageTestById({ messageTestId }),
    enabled: messageTestId !== '',
  });

type Replacement = { variantMessageId: string; feedbacks?: readonly unknown[] };

/** Replaces the first reply with one of the others. */
export const useReplaceOriginalChatbotMessage = (address: MessageAddress) =>
  useMutation({
    // The address is spread last, so it wins over a field of the same name in the replacement.
    mutationFn: (replacement: Replacement) =>
      legacyMessageApi.replaceOriginalChatbotMessage({ ...replacement, ...address }),
    // The promise is returned, so the mutation stays pending until the active queries for this
    // message have been fetched again.
    onSuccess: (_answer, _replacement, _result, { client }) =>
      client.invalidateQueries({ queryKey: queryKeys.chatbotMessageById(address) }),
  });

/**
 * Both mutations below pass their variables through this function to get the key of the room they
 * belong to.
 */
const threadOf = ({ chatbotThreadId }: { chatbotThreadId: string }) => [
  queryKeys.chatbotThread(chatbotThreadId),
];

/** Asks for a better wording of the person's message. */
export const useInvokeUserMessageAgentMutation = mutationHook(
  legacyMessageApi.invokeUserMessageAgent,
  threadOf,
);

export const useSelectUserMessageMutation = mutationHook(
  legacyMessageApi.selectUserMessage,
  threadOf,
);
