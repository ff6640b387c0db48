import { fails, resolves, retired } from './retired';

export const legacyBestChallengeApi = retired({
  findBestChallengeChatbot: resolves(null),
  reportBestChallengeChatbot: fails,
});
