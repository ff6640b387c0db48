import { useAuthUserId } from '../session/authState';
import { useCreateFollowRelationMutation, useDeleteFollowRelationMutation } from './mutations';
import { useIsFollowingUser } from './queries';

type Pair = { fromUid: string; toUid: string };

/** Whether one person follows another, and how to change it. */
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

/** The same between the signed-in person and somebody else, in both directions. */
export function useHandleMyFollowRelations({ targetUid }: { targetUid: string }) {
  const ownId = useAuthUserId();
  const { data: isFollower } = useIsFollowingUser({ fromUid: targetUid, toUid: ownId });
  return { ...useHandleUserFollowRelations({ fromUid: ownId, toUid: targetUid }), isFollower };
}
