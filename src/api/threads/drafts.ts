import { useQuery, useQueryClient } from '@tanstack/react-query';

import { jsonStorage } from '@/platform/useStorage';

import { queryKeys } from '../cache/queryKeys';

const storageKey = (threadId: string) => `threadTypingMessage-${threadId}`;

/** Whether something typed in a thread waits to be sent. Letters redraw nobody who asks for this. */
export function useThreadTypingMessage({ threadId }: { threadId: string }): boolean {
  const { data = false } = useQuery({
    queryKey: queryKeys.threadTypingMessage(threadId),
    queryFn: async () => (await jsonStorage.getData<string>(storageKey(threadId))) ?? '',
    select: (text) => text !== '',
    enabled: threadId !== '',
    // Whoever stores a draft puts it here too.
    staleTime: Infinity,
  });
  return data;
}

/** Leaves a text in the composer of a thread that is about to be opened. */
export function useCreateThreadTypingMessage() {
  const queryClient = useQueryClient();
  return {
    async handleChangeText({ threadId, text }: { threadId: string; text: string }) {
      queryClient.setQueryData(queryKeys.threadTypingMessage(threadId), text);
      await jsonStorage.setData({ key: storageKey(threadId), value: text });
    },
  };
}
