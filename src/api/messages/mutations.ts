import { useMutation } from '@tanstack/react-query';

import type { MutationMeta } from '../cache/mutationMeta';
import { inParts } from '../client/inParts';
import { serviceTime } from '../client/serviceTime';
import { legacyMessageApi } from '../retired/legacyMessageApi';
import { isRevived } from '../retired/retired';
import type { ChatbotMessageUpdate } from './contract';
import { messageChanges, removeMessage, showChanges } from './patch';
import { messageQueryKeys } from './queryKeys';
import {
  deleteChatbotMessage,
  deleteMultipleChatbotMessages,
  type MessageAddress,
  updateChatbotMessage,
} from './requests';
import { useMessageRoad } from './useMessageRoad';

type MessageChange = MessageAddress & ChatbotMessageUpdate;

/** Shows the change at once. If it fails, it is undone and the caller gets the error. */
export const useUpdateChatbotMessageMutation = (meta?: MutationMeta) =>
  useMutation({
    meta,
    mutationFn: ({ threadId, messageId: id, ...fields }: MessageChange, { client }) =>
      messageChanges.of(client, { id, threadId }).make(fields),
  });

/** Sets or removes the bookmark. */
export function useUpdateChatbotMessageBookmarkMutation() {
  const { mutateAsync, isPending } = useUpdateChatbotMessageMutation();
  return {
    isPending,
    mutateAsync: ({ bookmarked, ...address }: MessageAddress & { bookmarked: boolean }) =>
      mutateAsync({
        ...address,
        bookmarkedAt: bookmarked ? serviceTime() : null,
        modifiedType: 'bookmark_message',
      }),
  };
}

const stopped: ChatbotMessageUpdate = { status: 'ABORTED' };

/**
 * Not shown before the service agrees. It refuses if the reply was finished meanwhile, which the person
 * sees.
 */
export function useAbortChatbotMessageMutation() {
  const road = useMessageRoad();
  return useMutation({
    meta: { failure: null },
    mutationFn: (address: MessageAddress) => updateChatbotMessage({ ...address, ...stopped }),
    onSuccess: (_answer, address, _result, { client }) => showChanges(client, address, stopped),
    // The reply was finished before, and the event of that may have been lost.
    onError: (_error, { threadId }) => void road.feed(threadId).refresh(),
  });
}

type SituationEdit = {
  situationDescription: string;
} & MessageAddress;

/** The caller tells of a failure, since it also has the text that was not saved. */
export function useUpdateChatbotSituationScriptMutation() {
  const { mutateAsync, isPending } = useUpdateChatbotMessageMutation({ failure: null });
  return {
    isPending,
    mutateAsync: ({ situationDescription, ...address }: SituationEdit) =>
      mutateAsync({
        ...address,
        message: situationDescription,
        modified: true,
        modifiedReason: '상황 스크립트 수정',
      }),
  };
}

/** Of any type, also a situation. */
export const useDeleteChatbotMessageMutation = () =>
  useMutation({
    mutationFn: deleteChatbotMessage,
    onSuccess: (_answer, address, _result, { client }) => removeMessage(client, address),
  });

/** What was deleted before a failure leaves the screen all the same. */
export const useDeleteMultipleChatbotMessagesMutation = () =>
  useMutation({
    meta: { blocksScreen: true },
    mutationFn: (
      { threadId, messageIds: all }: Parameters<typeof deleteMultipleChatbotMessages>[0],
      { client },
    ) =>
      inParts(all, async (messageIds) => {
        await deleteMultipleChatbotMessages({ threadId, messageIds });
        messageIds.forEach((messageId) => removeMessage(client, { threadId, messageId }));
      }),
  });

/**
 * Nothing is sent or charged: only the service unlocks thoughts. It is asked which ones it has
 * unlocked by now.
 */
export function usePurchaseInnerThoughtsMutation() {
  const road = useMessageRoad();
  return useMutation({
    mutationFn: async (thoughts: { chatbotThreadId: string; messageId: string }) => thoughts,
    onSuccess(_answer, { chatbotThreadId }, _result, { client }) {
      void road.feed(chatbotThreadId).refresh();
      void client.invalidateQueries({
        queryKey: messageQueryKeys.innerThoughtsByThreadId(chatbotThreadId),
      });
    },
  });
}

/** Its operation is retired: a button for it would never help anybody. */
export const canRetryChatMessage = () => isRevived('retryChatMessage');

export function useRetryChatMessage() {
  const road = useMessageRoad();
  return useMutation({
    mutationFn: (message: { chatbotThreadId: string; messageId: string }) =>
      legacyMessageApi.retryChatMessage(message),
    onError: (_error, { chatbotThreadId }) => void road.feed(chatbotThreadId).refresh(),
  });
}
