import type { Done } from '../client/contract';

type Time = string | number;

export type DailyCheckInStatus = {
  isTodayCheckedIn: boolean;
  /** Older answers wrap the time into a record. */
  nextCheckInDate?: Time | { date?: Time };
};

export type RewardPointId = 'DAILY_CHECK_IN' | 'INVITATION' | 'VIDEO_AD';

/** How much jam a reward brings. */
export type RewardPoint = {
  pointAmount: number;
  /** How often in a day a person may take it. */
  dailyLimit?: number;
};

export type RewardContract = {
  'GET /daily-check-ins': { answer: DailyCheckInStatus };
  'POST /daily-check-ins': { body: null; answer: Done };
  'GET /daily-check-ins/this-week': { answer: { dailyCheckIns: { createdAt: number }[] } };
  'GET /reward-points/:id': { answer: RewardPoint };
};
