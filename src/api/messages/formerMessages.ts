import { useMutation, useQuery } from '@tanstack/react-query';

import { mutationHook } from '../cache/mutationHook';
import { queryKeys } from '../cache/queryKeys';
import { legacyMessageApi } from '../retired/legacyMessageApi';
import { messageQueryKeys } from './queryKeys';
import type { MessageAddress } from './requests';

/** What could once be asked and done about single messages. */

export const useFetchPrevMessagesMutation = () =>
  useMutation({ mutationFn: legacyMessageApi.getPrevChatbotMessages });

/** Other replies that were made for the same message. */
export const useVariantChatbotMessages = (
  variants: MessageAddress & { variantCollectionName: string },
) =>
  useQuery({
    queryKey: messageQueryKeys.variantChatbotMessages(variants),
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

/** Puts one of the other replies in the place of the first. */
export const useReplaceOriginalChatbotMessage = (address: MessageAddress) =>
  useMutation({
    mutationFn: (replacement: Replacement) =>
      legacyMessageApi.replaceOriginalChatbotMessage({ ...replacement, ...address }),
    onSuccess: (_answer, _replacement, _result, { client }) =>
      client.invalidateQueries({ queryKey: queryKeys.chatbotMessageById(address) }),
  });

const threadOf = ({ chatbotThreadId }: { chatbotThreadId: string }) => [
  queryKeys.chatbotThread(chatbotThreadId),
];

/** Has a better wording of the person's message suggested. */
export const useInvokeUserMessageAgentMutation = mutationHook(
  legacyMessageApi.invokeUserMessageAgent,
  threadOf,
);

export const useSelectUserMessageMutation = mutationHook(
  legacyMessageApi.selectUserMessage,
  threadOf,
);
