/*
 * Reads notes in two ways, as the pages of a thread's list and one by one, both from the same API.
 * An empty id switches either query off.
 */
import { useQuery } from '@tanstack/react-query';

import { useCursorPages } from '@/api/cache/useCursorPages';
import { legacyBriefMemoryApi } from '@/api/retired/legacyBriefMemoryApi';

import { briefMemoryQueryKeys } from './queryKeys';

export const useUserBriefMemoriesByThreadId = ({ threadId }: { threadId: string }) =>
  useCursorPages({
    queryKey: briefMemoryQueryKeys.briefMemoriesByThreadId(threadId),
    enabled: threadId !== '',
    async fetchPage(startAfter) {
      const page = await legacyBriefMemoryApi.findBriefMemoriesByThreadId({
        threadId,
        startAfter,
      });
      return { items: page.briefMemories, last: page.last };
    },
    // Must match the key in `useUserBriefMemoryById`, since the rows read each listed note from
    // there.
    recordKey: ({ id }) => briefMemoryQueryKeys.briefMemoryById(id),
  });

export const useUserBriefMemoryById = (id: string) =>
  useQuery({
    queryKey: briefMemoryQueryKeys.briefMemoryById(id),
    queryFn: () => legacyBriefMemoryApi.findById(id),
    enabled: id !== '',
    // A note comes with its list. It is fetched again only if a change invalidates this key.
    staleTime: Infinity,
  });
