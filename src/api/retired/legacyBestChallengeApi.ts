import { fails, resolves, retired } from './retired';

export const legacyBestChallengeApi = retired({
  getBestChallengeChatbots: fails,
  findBestChallengeChatbot: resolves(null),
  findBestChallengeChatbotReport: resolves(null),
  reportBestChallengeChatbot: fails,
});
