import { useMutation } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { refreshBalance } from '../points/refreshBalance';
import { useAuthUserId } from '../session/authState';
import { claimDailyCheckIn } from './requests';

/** Collects the jam of today. Succeeds once all who show the check-in know of it. */
export function useClaimDailyPoints() {
  const uid = useAuthUserId();
  return useMutation<unknown>({
    mutationFn: () => claimDailyCheckIn(),
    meta: { blocksScreen: true },
    async onSuccess(_answer, _nothing, _started, { client }) {
      void refreshBalance(client, uid);
      await client.invalidateQueries({ queryKey: queryKeys.dailyCheckIn() });
    },
  });
}
