import { save } from '../records';

export function plantRewards() {
  save('reward-points', { id: 'DAILY_CHECK_IN', pointAmount: 10 });
  save('reward-points', { id: 'INVITATION', pointAmount: 50 });
  save('reward-points', { id: 'VIDEO_AD', pointAmount: 3, dailyLimit: 10 });
}
