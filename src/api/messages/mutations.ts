import { useMutation } from '@tanstack/react-query';

import { legacyMessageApi } from '../retired/legacyMessageApi';
import type { ChatbotMessageUpdate, NewChatbotMessage } from './contract';
import { changeMessage, removeMessage } from './patch';
import {
  deleteChatbotMessage,
  deleteMultipleChatbotMessages,
  type MessageAddress,
  updateChatbotMessage,
} from './requests';
import { useMessageRoad } from './useMessageRoad';

/**
 * Sends a text that has a screen of its own. The screen keeps the text until this succeeds; what is
 * written in the room itself goes through `useComposer`.
 */
export function useCreateChatbotMessageMutation() {
  const road = useMessageRoad();
  return useMutation({ mutationFn: (message: NewChatbotMessage) => road.send(message) });
}

/** Leaves a text in the composer of a thread that is about to be opened. */
export function useCreateThreadTypingMessage() {
  const road = useMessageRoad();
  return {
    handleChangeText({ threadId, text }: { threadId: string; text: string }) {
      const composer = road.composer(threadId);
      const leave = composer.use();
      composer.write(text);
      leave();
    },
  };
}

/** Shows the change at once; a failure takes it back and reaches the caller. */
export const useUpdateChatbotMessageMutation = () =>
  useMutation({
    mutationFn: updateChatbotMessage,
    onMutate: ({ threadId, messageId, ...changes }, { client }) =>
      changeMessage(client, { threadId, messageId }, changes),
    onError: (_error, _variables, undo) => undo?.(),
  });

/** Bookmarks as of now, or no more. */
export function useUpdateChatbotMessageBookmarkMutation() {
  const { mutateAsync, isPending } = useUpdateChatbotMessageMutation();
  return {
    isPending,
    mutateAsync: ({ bookmarked, ...address }: MessageAddress & { bookmarked: boolean }) =>
      mutateAsync({
        ...address,
        bookmarkedAt: bookmarked ? Date.now() : null,
        modifiedType: 'bookmark_message',
      }),
  };
}

const stopped: ChatbotMessageUpdate = { status: 'ABORTED' };

/** The reply may be complete before the service hears of it, so it goes only when that agrees. */
export const useAbortChatbotMessageMutation = () =>
  useMutation({
    mutationFn: (address: MessageAddress) => updateChatbotMessage({ ...address, ...stopped }),
    onSuccess: (_answer, address, _result, { client }) =>
      void changeMessage(client, address, stopped),
  });

type SituationEdit = {
  situationDescription: string;
} & MessageAddress;

export function useUpdateChatbotSituationScriptMutation() {
  const { mutateAsync, isPending } = useUpdateChatbotMessageMutation();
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

export const useDeleteChatbotSituationScriptMutation = () =>
  useMutation({
    mutationFn: deleteChatbotMessage,
    onSuccess: (_answer, address, _result, { client }) => removeMessage(client, address),
  });

export const useDeleteMultipleChatbotMessagesMutation = () =>
  useMutation({
    meta: { blocksScreen: true },
    mutationFn: ({ messageIds }: { threadId: string; messageIds: readonly string[] }) =>
      deleteMultipleChatbotMessages({ messageIds }),
    onSuccess: (_answer, { threadId, messageIds }, _result, { client }) =>
      messageIds.forEach((messageId) => removeMessage(client, { threadId, messageId })),
  });

export function useRetryChatMessage() {
  const road = useMessageRoad();
  return useMutation({
    mutationFn: (message: { chatbotThreadId: string; messageId: string }) =>
      legacyMessageApi.retryChatMessage(message),
    onError: (_error, { chatbotThreadId }) => void road.feed(chatbotThreadId).refresh(),
  });
}
