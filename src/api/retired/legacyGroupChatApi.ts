import { fails, retired } from './retired';

export const legacyGroupChatApi = retired({
  findAllGroupChatThreads: fails,
});
