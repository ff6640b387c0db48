import { fails, retired } from './retired';

export const legacyBriefMemoryApi = retired({
  findBriefMemoriesByThreadId: fails,
  findById: fails,
  updateUserBriefMemory: fails,
  deleteUserBriefMemory: fails,
});
