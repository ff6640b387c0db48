import { afterInFront } from '@/platform/frontTime';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { jsonStorage } from '@/platform/useStorage';
import { withinLimit } from '@/platform/withinLimit';

import { isTurnedAway, Unconfirmed } from '../client/ApiError';
import { untilAnswered } from '../client/untilAnswered';
import { askPublisher } from './askPublisher';
import { getAuthUser } from './authState';
import { logOutOfPublisher } from './endSession';
import { ownDeletion } from './ownDeletion';
import { deleteMe } from './requests';
import { LONGEST_COVERED_DIALOG } from './signIn';

/** A new token from the publisher alone: introduced to the service, the person would get a new account. */
async function takeNewToken() {
  try {
    const { tesselId, identityToken } = await withinLimit(
      () => askPublisher(),
      LONGEST_COVERED_DIALOG,
      afterInFront,
    );
    if (tesselId !== getAuthUser()?.id) throw new Error('Another account is signed in');
    await jsonStorage.setData({ key: 'cnTesselToken', value: identityToken });
  } catch (error) {
    throw new Unconfirmed(error);
  }
}

/** The token is old, or the account is gone. A 403 says that the account has to stay. */
const hasNoAccount = (error: unknown) => isTurnedAway(error) && error.status !== 403;

/**
 * Where no answer comes, the end of the account may still be pushed. Whoever is turned away may have none
 * any more, since an earlier attempt was carried out, or only an old token; turned away with a new one as
 * well, the account is gone.
 */
const askForDeletion = () =>
  untilAnswered(async ({ limit }) => {
    if (ownDeletion.isPushed()) return;
    try {
      await deleteMe(limit);
    } catch (error) {
      if (ownDeletion.isPushed()) return;
      if (!hasNoAccount(error)) throw error;
      await takeNewToken();
      await deleteMe(limit).catch((refusal: unknown) => {
        if (!hasNoAccount(refusal)) throw refusal;
      });
    }
  });

/** Deletes the account. If nobody knows whether it is gone, the person stays in. */
export async function deleteAccount() {
  // The service makes a new account for whoever signs in without one. So the publisher must not sign them
  // in by itself: not at the next start, as the app may end before the answer, and not in this session.
  await TesselSDKService.setDeleting(true);
  try {
    await askForDeletion();
  } catch (error) {
    if (error instanceof Unconfirmed) void logOutOfPublisher();
    else await TesselSDKService.setDeleting(false);
    throw error;
  }
}
