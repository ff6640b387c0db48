import { isRefusal } from '@/api/client/ApiError';
import type { DailyCheckInStatus } from '@/api/rewards/contract';
import { useClaimDailyPoints } from '@/api/rewards/mutations';
import { nextCheckIn } from '@/api/rewards/nextCheckIn';

import { useCheckedInToast } from './useCheckedInToast';
import { useCheckInStatus } from './useCheckInStatus';

/** Collects the jam of today, or says when there is more. */
export function useCheckIn() {
  const { currentStatus, timeToNext, refetch } = useCheckInStatus();
  const { mutateAsync: claim } = useClaimDailyPoints();
  const { showAlreadyCheckedInToast, showCheckInCompletedToast } = useCheckedInToast();

  const tellDone = (done: DailyCheckInStatus) => showAlreadyCheckedInToast(timeToNext(done));

  return async function checkIn() {
    const current = await currentStatus();
    if (current?.isTodayCheckedIn && nextCheckIn(current) !== undefined) return tellDone(current);

    try {
      await claim();
      showCheckInCompletedToast();
    } catch (error) {
      const { data: now } = await refetch();
      if (!now?.isTodayCheckedIn) throw error;
      // Without an answer it was this press that counted.
      if (isRefusal(error)) tellDone(now);
      else showCheckInCompletedToast();
    }
  };
}
