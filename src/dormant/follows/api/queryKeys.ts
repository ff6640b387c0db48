/**
 * Builds the cache keys under which follow lists and pair answers are stored.
 */
export const followQueryKeys = {
  followingUsers: (by: { userId: string }) => ['followingUsers', by],
  followerUsers: (by: { userId: string }) => ['followerUsers', by],
  isFollowingUser: (by: { fromUid: string; toUid: string }) => ['isFollowingUser', by],
};
