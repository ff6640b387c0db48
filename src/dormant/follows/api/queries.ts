/*
 * Reads follow relations through React Query: a yes-or-no answer for one pair of people, and two
 * paged lists. Both lists run through one shared hook, which takes a page loader and writes each
 * row it receives into the cache entry of the matching pair. A row that then asks about its own
 * pair finds the answer there.
 */
import { type QueryKey, useQuery, useQueryClient } from '@tanstack/react-query';

import { useCursorPages } from '@/api/cache/useCursorPages';
import type { FollowRelation } from '@/api/follows/records';
import { legacyFollowApi } from '@/api/retired/legacyFollowApi';

import { followQueryKeys } from './queryKeys';

type Person = { userId: string; limit?: number };

const PAGE_SIZE = 20;
/**
 * An answer counts as fresh for this long, so a row that mounts within a minute of the list's
 * write sends no request.
 */
const ONE_MINUTE = 60_000;

export const useIsFollowingUser = ({ fromUid, toUid }: { fromUid: string; toUid: string }) =>
  useQuery({
    queryKey: followQueryKeys.isFollowingUser({ fromUid, toUid }),
    queryFn: () => legacyFollowApi.isFollowingUser({ fromUid, toUid }),
    enabled: fromUid !== '' && toUid !== '',
    staleTime: ONE_MINUTE,
  });

type Relations = {
  queryKey: QueryKey;
  userId: string;
  fetchPage: (startAfter: unknown) => Promise<{ items: FollowRelation[]; last?: unknown }>;
};

function useRelations({ queryKey, userId, fetchPage }: Relations) {
  const client = useQueryClient();
  return useCursorPages<FollowRelation>({
    queryKey,
    enabled: userId !== '',
    async fetchPage(last) {
      // The first page has no position to start after, and `??` turns a null into undefined too.
      const page = await fetchPage(last ?? undefined);
      // The list already says who follows whom, so its rows need no requests.
      for (const { from, to } of page.items) {
        // Only `true` can be written: a row proves that `from` follows `to`, while a missing pair
        // may be on a later page.
        client.setQueryData(followQueryKeys.isFollowingUser({ fromUid: from, toUid: to }), true);
      }
      return page;
    },
  });
}

/** The people whom somebody follows. */
export const useFollowingUsers = ({ userId, limit = PAGE_SIZE }: Person) =>
  useRelations({
    userId,
    queryKey: followQueryKeys.followingUsers({ userId }),
    async fetchPage(startAfter) {
      const page = await legacyFollowApi.getFollowingUsers({ userId, limit, startAfter });
      return { items: page.followingUsers, last: page.last };
    },
  });

/** The people who follow somebody. */
export const useFollowerUsers = ({ userId, limit = PAGE_SIZE }: Person) =>
  useRelations({
    userId,
    queryKey: followQueryKeys.followerUsers({ userId }),
    async fetchPage(startAfter) {
      const page = await legacyFollowApi.getFollowerUsers({ userId, limit, startAfter });
      return { items: page.followerUsers, last: page.last };
    },
  });
