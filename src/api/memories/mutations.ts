import { useMutation } from '@tanstack/react-query';

import { patchRecord, removeRecord } from '../cache/patchRecord';
import { useOptimisticMutation } from '../cache/useOptimisticMutation';
import type { ChatbotThreadMemory } from './contract';
import { memoryQueryKeys } from './queryKeys';
import {
  deleteChatbotThreadMemory,
  type MemoryUpdate,
  updateChatbotThreadMemory,
} from './requests';

type InThread = { chatbotThreadId: string };

/** A refusal takes the change back, and the caller tells why. */
export function useChatbotThreadMemoryUpdateMutation({ chatbotThreadId }: InThread) {
  const keysOf = (memoryId: string) => [
    memoryQueryKeys.chatbotThreadMemoryById({ memoryId }),
    memoryQueryKeys.chatbotThreadMemoriesById(chatbotThreadId),
  ];
  return useOptimisticMutation({
    meta: { failure: null },
    mutationFn: updateChatbotThreadMemory,
    queryKeys: ({ memoryId }: MemoryUpdate) => keysOf(memoryId),
    change(client, { memoryId, data }) {
      const undos = keysOf(memoryId).map((queryKey) =>
        patchRecord<ChatbotThreadMemory>(client, queryKey, memoryId, data),
      );
      return () => undos.forEach((undo) => undo());
    },
  });
}

export const useChatbotThreadMemoryDeleteMutation = ({ chatbotThreadId }: InThread) =>
  useMutation({
    meta: { blocksScreen: true, failure: 'ui.delete_failed' },
    mutationFn: deleteChatbotThreadMemory,
    onSuccess: (_answer, { memoryId }, _result, { client }) =>
      void removeRecord(
        client,
        memoryQueryKeys.chatbotThreadMemoriesById(chatbotThreadId),
        memoryId,
      ),
    // The answer may have been lost on its way, and the memory be gone.
    onError: (_error, _variables, _result, { client }) =>
      client.invalidateQueries({
        queryKey: memoryQueryKeys.chatbotThreadMemoriesById(chatbotThreadId),
      }),
  });
