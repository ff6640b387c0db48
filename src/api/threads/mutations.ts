import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';

import type { MutationMeta } from '../cache/mutationMeta';
import { patchRecord, removeRecord } from '../cache/patchRecord';
import { queryKeys } from '../cache/queryKeys';
import { useOptimisticMutation } from '../cache/useOptimisticMutation';
import type { ChatbotThread, ThreadUpdate } from './contract';
import {
  createChatbotThread,
  deleteChatbotThread,
  deleteMultipleChatbotThread,
  getChatbotThreadById,
  updateChatbotThread,
} from './requests';

const threadsKey = queryKeys.chatbotThreads();
const refresh = (client: QueryClient) => void client.invalidateQueries({ queryKey: threadsKey });

const tellsFailure: MutationMeta = { failure: 'ui.save_failed' };

/**
 * Changes a thread wherever it is shown; a refusal takes the change back and is told. The marks of a
 * visit say nothing of a failure: `useUpdateChatbotThreadMutation({})`.
 */
export function useUpdateChatbotThreadMutation(meta: MutationMeta = tellsFailure) {
  const client = useQueryClient();
  return useOptimisticMutation({
    meta,
    queryKeys: [threadsKey],
    mutationFn: (variables: { chatbotThreadId: string; data: ThreadUpdate }) =>
      updateChatbotThread(variables),
    change: (cache, { chatbotThreadId, data }) =>
      patchRecord<ChatbotThread>(cache, threadsKey, chatbotThreadId, data),
    onSuccess(_answer, { data }) {
      // The visit is over: what was said last in it, only the service can tell. It is asked as soon as
      // no other change is on its way.
      if (data.sessionEndedAt) {
        void client.invalidateQueries({ queryKey: threadsKey, refetchType: 'none' });
      }
    },
  });
}

/** A thread out of sight is not pinned either. */
export function useToggleChatbotThreadVisibilityMutation() {
  const { mutate } = useUpdateChatbotThreadMutation();
  return {
    mutate({ chatbotThreadId, isHideThread }: { chatbotThreadId: string; isHideThread: boolean }) {
      const data = isHideThread ? { isHideThread, pinnedAt: null } : { isHideThread };
      mutate({ chatbotThreadId, data });
    },
  };
}

/** Nobody may open a thread that is just being deleted. */
const deletion: MutationMeta = { failure: 'ui.delete_failed', blocksScreen: true };

export const useDeleteChatbotThread = () =>
  useMutation({
    meta: deletion,
    mutationFn: deleteChatbotThread,
    onSuccess: (_answer, { chatbotThreadId }, _result, { client }) =>
      void removeRecord(client, threadsKey, chatbotThreadId),
  });

export const useDeleteMultipleChatbotThread = () =>
  useMutation({
    meta: deletion,
    mutationFn: deleteMultipleChatbotThread,
    onSuccess: (_answer, { chatbotThreadIds }, _result, { client }) =>
      chatbotThreadIds.forEach((id) => removeRecord(client, threadsKey, id)),
    // The answer may have been lost on its way, and the threads be gone.
    onError: (_error, _variables, _result, { client }) => refresh(client),
  });

/** Puts the new thread where its room looks for it. A room that finds nothing asks for itself. */
async function bringThread(client: QueryClient, threadId: string) {
  const queryKey = queryKeys.chatbotThread(threadId);
  try {
    client.setQueryData(queryKey, await getChatbotThreadById(threadId));
  } catch (error) {
    console.error('A new thread could not be read', error);
  }
}

/** Gives the id of the new thread. */
export const useNewChatbotThreadMutation = () =>
  useMutation({
    meta: { blocksScreen: true, failure: 'error' },
    async mutationFn(fields: Parameters<typeof createChatbotThread>[0], { client }) {
      const { chatbotThreadId } = await createChatbotThread(fields);
      await bringThread(client, chatbotThreadId);
      return chatbotThreadId;
    },
    // After a failure as well: the answer may have been lost on its way, and the thread be there.
    onSettled: (threadId, _error, _fields, _result, { client }) =>
      void client.invalidateQueries({
        queryKey: threadsKey,
        predicate: ({ queryKey }) => !threadId || !queryKey.includes(threadId),
      }),
  });
