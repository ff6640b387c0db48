import { useQuery } from '@tanstack/react-query';

import { jsonStorage } from '@/platform/useStorage';

import { queryKeys } from '../cache/queryKeys';
import { draftKey } from './road/draftKey';

/** Whether something typed in a thread waits to be sent. Letters redraw nobody who asks for this. */
export function useThreadTypingMessage({ threadId }: { threadId: string }): boolean {
  const { data = false } = useQuery({
    queryKey: queryKeys.threadTypingMessage(threadId),
    queryFn: async () => (await jsonStorage.getData<string>(draftKey(threadId))) ?? '',
    select: (text) => text !== '',
    enabled: threadId !== '',
    // The composer puts each change here too.
    staleTime: Infinity,
  });
  return data;
}
