import { fails, resolves, retired } from './retired';

export const legacyFollowApi = retired({
  createFollowRelation: fails,
  deleteFollowRelation: fails,
  getFollowingUsers: fails,
  getFollowerUsers: fails,
  getFollowingUserCountByUserId: fails,
  getFollowerUserCountByUserId: fails,
  isFollowingUser: resolves(false),
});
