import { useState } from 'react';

import { useIsDailyCheckedIn, useRewardPoint } from '@/api/rewards/queries';
import { useHasPassed } from '@/platform/useHasPassed';

import { useUserInvitationCodeEnabled } from './useUserInvitationCodeEnabled';

/** Nobody waits longer than this for their list because of a banner above it. */
const PATIENCE = 1_000;

/**
 * Whether a list can be shown: its banners are there, or come another time. Once shown it stays,
 * although a banner that could not be loaded is asked for again when it appears.
 */
export function useAreBannersKnown(): boolean {
  const { invitationRewardAvailable: enabled } = useUserInvitationCodeEnabled();
  const isLoading = [
    useIsDailyCheckedIn(),
    useRewardPoint('DAILY_CHECK_IN'),
    useRewardPoint('INVITATION', { enabled }),
  ].some((query) => query.isLoading);

  const isLate = useHasPassed(PATIENCE);
  const [isKnown, setKnown] = useState(false);
  if ((!isLoading || isLate) && !isKnown) setKnown(true);
  return isKnown;
}
