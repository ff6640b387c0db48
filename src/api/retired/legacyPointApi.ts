import { fails, resolves, retired, throwsAtCall } from './retired';

export const legacyPointApi = retired({
  listenUserPoint: throwsAtCall,
  getUserPoint: fails,
  claimRewardedAdPoints: fails,
  getUserPointTransactionsBy: fails,
  getDailyVideoAds: fails,
  listenDailyVideoAds: throwsAtCall,
  getLatestContinuousDailyCheckIns: fails,
  claimContinuousDailyCheckInPoints: fails,
  claimDailyCheckInTickets: fails,
  spinDailyCheckInRoulette: fails,
  claimRewardPointsByShare: fails,
  requestShareToXDeepLink: fails,
  getUserRewardPointTransactionsBy: fails,
  getContentPoint: resolves(null),
});
