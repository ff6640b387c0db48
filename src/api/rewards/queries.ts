import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import type { RewardPointId } from './contract';
import { getDailyCheckIn, getRewardPointById } from './requests';

const HOUR = 60 * 60 * 1000;

/** Whether the person has collected the jam of today. */
export const useIsDailyCheckedIn = () =>
  useQuery({
    queryKey: queryKeys.dailyCheckIn(),
    queryFn: getDailyCheckIn,
    refetchInterval: HOUR,
    refetchIntervalInBackground: true,
  });

export const useRewardPoint = (id: RewardPointId, { enabled = true } = {}) =>
  useQuery({
    queryKey: queryKeys.rewardPoint(id),
    queryFn: () => getRewardPointById(id),
    enabled,
  });
