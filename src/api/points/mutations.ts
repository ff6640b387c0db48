import { type QueryClient, useMutation } from '@tanstack/react-query';

import { isRefusal } from '../client/ApiError';
import { getAuthUser } from '../session/authState';
import { receiveOwnUser } from '../users/patch';
import { getUser } from '../users/requests';
import { refreshBalance } from './refreshBalance';
import { claimUserInvitationReward } from './requests';

/**
 * A code whose answer was lost may have counted; entered again, it is refused as a second one. The
 * person's record knows.
 */
const mayHaveCounted = (error: unknown) =>
  !isRefusal(error) || error.message === 'DUPLICATE_INVITERS';

async function hasCode(client: QueryClient): Promise<boolean> {
  const user = await getUser({ id: getAuthUser()?.id ?? '' });
  receiveOwnUser(client, user);
  return Boolean(user.referrerInfo?.referralCode);
}

/** Enters a friend's code, which brings jam. */
export const useClaimUserInvitationReward = () =>
  useMutation({
    async mutationFn(code: { invitationCode: string }, { client }) {
      try {
        await claimUserInvitationReward(code);
      } catch (error) {
        const counted = mayHaveCounted(error) && (await hasCode(client).catch(() => false));
        if (!counted) throw error;
      }
    },
    meta: { blocksScreen: true },
    onSuccess: (_answer, _code, _started, { client }) =>
      void refreshBalance(client, getAuthUser()?.id ?? ''),
  });
