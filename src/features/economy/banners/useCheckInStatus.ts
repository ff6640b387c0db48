import { serviceTime } from '@/api/client/serviceTime';
import type { DailyCheckInStatus } from '@/api/rewards/contract';
import { nextCheckIn } from '@/api/rewards/nextCheckIn';
import { useIsDailyCheckedIn } from '@/api/rewards/queries';
import { useTranslations } from '@/i18n/useTranslations';

import { useHumanizedDuration } from './useHumanizedDuration';

/** What a press has to know of today's check-in. */
export function useCheckInStatus() {
  const { data: status, isLoading, refetch } = useIsDailyCheckedIn();
  const { appLanguage } = useTranslations();
  const { getHumanizedDuration } = useHumanizedDuration({ appLanguage });
  return {
    status,
    isLoading,
    /** After midnight the known status is that of yesterday, and is asked for again. */
    async currentStatus() {
      const next = nextCheckIn(status);
      const isOutdated = next !== undefined && next <= serviceTime();
      return isOutdated ? ((await refetch()).data ?? status) : status;
    },
    /** How long it is until the next check-in, in words; null where nobody knows. */
    timeToNext: (current: DailyCheckInStatus) =>
      getHumanizedDuration(new Date(nextCheckIn(current) ?? 0)),
  };
}
