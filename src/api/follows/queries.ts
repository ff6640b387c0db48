import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { useCursorPages } from '../cache/useCursorPages';
import { legacyFollowApi } from '../retired/legacyFollowApi';

/** `from` follows `to`; both are ids of people. */
export type FollowRelation = { id: string; from: string; to: string };

type Person = { userId: string; limit?: number };
type Last = { last?: unknown };

const PAGE_SIZE = 20;

export const useIsFollowingUser = ({ fromUid, toUid }: { fromUid: string; toUid: string }) =>
  useQuery<boolean>({
    queryKey: queryKeys.isFollowingUser({ fromUid, toUid }),
    queryFn: () => legacyFollowApi.isFollowingUser({ fromUid, toUid }),
    enabled: fromUid !== '' && toUid !== '',
  });

/** Whom somebody follows. */
export const useFollowingUsers = ({ userId, limit = PAGE_SIZE }: Person) =>
  useCursorPages<FollowRelation>({
    queryKey: queryKeys.followingUsers({ userId }),
    enabled: userId !== '',
    async fetchPage(last) {
      const page: { followingUsers: FollowRelation[] } & Last =
        await legacyFollowApi.getFollowingUsers({ userId, limit, startAfter: last ?? undefined });
      return { items: page.followingUsers, last: page.last };
    },
  });

/** Who follows somebody. */
export const useFollowerUsers = ({ userId, limit = PAGE_SIZE }: Person) =>
  useCursorPages<FollowRelation>({
    queryKey: queryKeys.followerUsers({ userId }),
    enabled: userId !== '',
    async fetchPage(last) {
      const page: { followerUsers: FollowRelation[] } & Last =
        await legacyFollowApi.getFollowerUsers({ userId, limit, startAfter: last ?? undefined });
      return { items: page.followerUsers, last: page.last };
    },
  });
