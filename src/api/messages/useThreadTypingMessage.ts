import { useQuery } from '@tanstack/react-query';

import { jsonStorage } from '@/platform/useStorage';

import { queryKeys } from '../cache/queryKeys';
import { draftKey } from './road/draftKey';

/**
 * Whether a thread has an unsent draft. Components that use this do not render with every letter.
 */
export function useThreadTypingMessage({ threadId }: { threadId: string }): boolean {
  const { data = false } = useQuery({
    queryKey: queryKeys.threadTypingMessage(threadId),
    queryFn: async () => (await jsonStorage.getData<string>(draftKey(threadId))) ?? '',
    select: (text) => text !== '',
    enabled: threadId !== '',
    // The composer writes each change into the cache itself.
    staleTime: Infinity,
  });
  return data;
}
