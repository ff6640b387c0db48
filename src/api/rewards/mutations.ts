import { type QueryClient, useMutation } from '@tanstack/react-query';

import { isRefusal } from '../client/ApiError';
import { unlessDone } from '../client/unlessDone';
import { refreshBalance } from '../points/refreshBalance';
import { useAuthUserId } from '../session/authState';
import type { DailyCheckInStatus } from './contract';
import { dailyCheckIn } from './queries';
import { claimDailyCheckIn } from './requests';

/** Gives the status where the jam of today had been collected before. */
async function collect(client: QueryClient): Promise<DailyCheckInStatus | null> {
  const { earlier } = await unlessDone<{ earlier?: DailyCheckInStatus }>(
    async () => {
      await claimDailyCheckIn();
      return {};
    },
    async (error) => {
      const status = await client.fetchQuery({ ...dailyCheckIn, staleTime: 0, retry: false });
      if (!status?.isTodayCheckedIn) return undefined;
      // Without an answer it was this press that counted.
      return isRefusal(error) ? { earlier: status } : {};
    },
  );
  return earlier ?? null;
}

/** Collects the jam of today. Succeeds once all who show the check-in know of it. */
export function useClaimDailyPoints() {
  const uid = useAuthUserId();
  return useMutation<DailyCheckInStatus | null>({
    mutationFn: (_nothing, { client }) => collect(client),
    meta: { blocksScreen: true },
    async onSuccess(_answer, _nothing, _started, { client }) {
      void refreshBalance(client, uid);
      await client.invalidateQueries({ queryKey: dailyCheckIn.queryKey });
    },
  });
}
