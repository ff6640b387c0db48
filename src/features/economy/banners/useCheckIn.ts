import { isRefusal } from '@/api/client/ApiError';
import type { DailyCheckInStatus } from '@/api/rewards/contract';
import { useClaimDailyPoints } from '@/api/rewards/mutations';
import { nextCheckIn } from '@/api/rewards/nextCheckIn';
import { useIsDailyCheckedIn } from '@/api/rewards/queries';
import { useTranslations } from '@/i18n/useTranslations';

import { useCheckedInToast } from './useCheckedInToast';
import { useHumanizedDuration } from './useHumanizedDuration';

/** Collects the jam of today, or says when there is more. */
export function useCheckIn() {
  const { data: status, refetch } = useIsDailyCheckedIn();
  const { mutateAsync: claim } = useClaimDailyPoints();
  const { appLanguage } = useTranslations();
  const { getHumanizedDuration } = useHumanizedDuration({ appLanguage });
  const { showAlreadyCheckedInToast, showCheckInCompletedToast } = useCheckedInToast();

  const tellDone = (done: DailyCheckInStatus) =>
    showAlreadyCheckedInToast(getHumanizedDuration(new Date(nextCheckIn(done) ?? 0)));

  return async function checkIn() {
    const next = nextCheckIn(status);
    // After midnight the known status is that of yesterday.
    const isOutdated = next !== undefined && next <= Date.now();
    const current = isOutdated ? ((await refetch()).data ?? status) : status;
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
