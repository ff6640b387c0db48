/*
 * Edits and deletes notes on the server and then corrects the cache: an edit makes the single note
 * stale, and a deletion removes it from its thread's list.
 */
import { useMutation } from '@tanstack/react-query';

import { removeRecord } from '@/api/cache/patchRecord';
import { legacyBriefMemoryApi } from '@/api/retired/legacyBriefMemoryApi';

import { briefMemoryQueryKeys } from './queryKeys';

/** The caller reports a failure, since it also has the text that was not saved. */
export const useUpdateUserBriefMemoryMutation = (memoryId: string) =>
  useMutation({
    meta: { failure: null },
    mutationFn: (content: string) =>
      legacyBriefMemoryApi.updateUserBriefMemory({ memoryId, content }),
    // The promise is returned, so the edit counts as pending until the note on screen has been
    // fetched again.
    onSuccess: (_answer, _content, _result, { client }) =>
      client.invalidateQueries({ queryKey: briefMemoryQueryKeys.briefMemoryById(memoryId) }),
  });

export const useDeleteUserBriefMemoryMutation = (threadId: string) =>
  useMutation({
    meta: { blocksScreen: true, failure: 'ui.delete_failed' },
    mutationFn: (id: string) => legacyBriefMemoryApi.deleteUserBriefMemory(id),
    // Not awaited, so the deletion ends without waiting for the cache.
    onSuccess: (_answer, id, _result, { client }) =>
      void removeRecord(client, briefMemoryQueryKeys.briefMemoriesByThreadId(threadId), id),
  });
