import { afterInFront } from '@/platform/frontTime';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { jsonStorage } from '@/platform/useStorage';
import { withinLimit } from '@/platform/withinLimit';

import { isRefusal, isTurnedAway, Unconfirmed } from '../client/ApiError';
import { untilAnswered } from '../client/untilAnswered';
import { askPublisher } from './askPublisher';
import { getAuthUser } from './authState';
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

/** Deletes the account. */
export async function deleteAccount() {
  // The app may end before the answer. If the publisher then signed the person in without a question, the
  // service would make a new account for them.
  await TesselSDKService.mustForget(true);
  try {
    await askForDeletion();
  } catch (error) {
    if (isRefusal(error)) await TesselSDKService.mustForget(false);
    throw error;
  }
}
