export const rewardQueryKeys = {
  benefitFactorySetting: () => ['benefitFactorySetting'],
  dailyVideoAds: () => ['dailyVideoAds'],
  dailyCheckInOperation: () => ['dailyCheckInOperation'],
  rewardPoint: (rewardId: string) => ['rewardPoints', rewardId],
};
