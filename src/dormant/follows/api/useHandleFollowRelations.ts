import { useAuthUserId } from '@/api/session/authState';

import { useCreateFollowRelationMutation, useDeleteFollowRelationMutation } from './mutations';
import { useIsFollowingUser } from './queries';

type Pair = { fromUid: string; toUid: string };

/** Whether one person follows another, and functions that change this. */
export function useHandleUserFollowRelations({ fromUid, toUid }: Pair) {
  const { data: isFollowing, isLoading: isInitialLoading } = useIsFollowingUser({ fromUid, toUid });
  const follow = useCreateFollowRelationMutation();
  const unfollow = useDeleteFollowRelationMutation();
  const relation = { from: fromUid, to: toUid };

  return {
    /** Undefined until it is known. */
    isFollowing,
    isInitialLoading,
    isLoading: isInitialLoading || follow.isPending || unfollow.isPending,
    createFollowRelation: follow.mutateAsync,
    deleteFollowRelation: unfollow.mutateAsync,
    async toggleFollowStatus() {
      if (isInitialLoading) return;
      await (isFollowing ? unfollow : follow).mutateAsync(relation);
    },
  };
}

/** The same for the signed-in person and somebody else. `isFollower` is the other direction. */
export function useHandleMyFollowRelations({ targetUid }: { targetUid: string }) {
  const ownId = useAuthUserId();
  const { data: isFollower } = useIsFollowingUser({ fromUid: targetUid, toUid: ownId });
  return { ...useHandleUserFollowRelations({ fromUid: ownId, toUid: targetUid }), isFollower };
}
