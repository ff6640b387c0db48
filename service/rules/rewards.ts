import type { RewardPointId } from '../../src/api/rewards/contract';
import { records } from '../records';

export const rewardOf = (id: RewardPointId): number =>
  records('reward-points').get(id)?.pointAmount ?? 0;
