/*
 * Follows and unfollows people, changing the cached counts before the service answers. Both hooks
 * share one mutation and differ in the request and in a step of 1 or -1. The change returns an
 * undo function that takes back both counts.
 */
import { type QueryClient, useQueryClient } from '@tanstack/react-query';

import { patchRecord } from '@/api/cache/patchRecord';
import { queryKeys } from '@/api/cache/queryKeys';
import { legacyFollowApi } from '@/api/retired/legacyFollowApi';
import type { User } from '@/api/users/contract';
import { useOptimisticMutation } from '@/dormant/shared/api/cache/useOptimisticMutation';

import { followQueryKeys } from './queryKeys';

/**
 * `from` is the person who follows, and `to` is the one who is followed.
 */
type Relation = { from: string; to: string };

/** Does nothing if the person is not cached, since their record will come with the right count. */
function changeCount(
  client: QueryClient,
  userId: string,
  count: 'followerCount' | 'followingCount',
  step: number,
) {
  const queryKey = queryKeys.user(userId);
  // A record without this count starts from 0. The lower limit below keeps a step of -1 from
  // giving a negative number.
  const before = client.getQueryData<User>(queryKey)?.[count] ?? 0;
  return patchRecord<User>(client, queryKey, userId, { [count]: Math.max(0, before + step) });
}

/**
 * Shows the new counts at once. Whether one person follows another only changes when the service
 * confirms it.
 */
function useRelationMutation(send: (relation: Relation) => Promise<unknown>, step: number) {
  const client = useQueryClient();
  return useOptimisticMutation({
    mutationFn: send,
    meta: { blocksScreen: true },
    // One relation touches two records: the followers of `to` and the followed people of `from`.
    queryKeys: ({ from, to }: Relation) => [queryKeys.user(from), queryKeys.user(to)],
    change(_client, { from, to }) {
      const undoFollower = changeCount(client, to, 'followerCount', step);
      const undoFollowing = changeCount(client, from, 'followingCount', step);
      return () => {
        undoFollower();
        undoFollowing();
      };
    },
    // Marks both lists and the relation itself as stale. The returned promise settles after all
    // three invalidations.
    onSuccess: (_answer, { from, to }) =>
      Promise.all(
        [
          followQueryKeys.followingUsers({ userId: from }),
          followQueryKeys.followerUsers({ userId: to }),
          followQueryKeys.isFollowingUser({ fromUid: from, toUid: to }),
        ].map((queryKey) => client.invalidateQueries({ queryKey })),
      ),
  });
}

export const useCreateFollowRelationMutation = () =>
  useRelationMutation(legacyFollowApi.createFollowRelation, 1);

export const useDeleteFollowRelationMutation = () =>
  useRelationMutation(legacyFollowApi.deleteFollowRelation, -1);
