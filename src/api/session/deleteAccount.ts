import { jsonStorage } from '@/platform/useStorage';
import { withinLimit } from '@/platform/withinLimit';

import { isTurnedAway, Unconfirmed } from '../client/ApiError';
import { untilAnswered } from '../client/untilAnswered';
import { askPublisher } from './askPublisher';
import { getAuthUser } from './authState';
import { ownDeletion } from './ownDeletion';
import { deleteMe } from './requests';
import { LONGEST_DIALOG } from './signIn';

/** A new token from the publisher alone: introduced to the service, the person would get a new account. */
async function takeNewToken() {
  try {
    const { tesselId, identityToken } = await withinLimit(() => askPublisher(), LONGEST_DIALOG);
    if (tesselId !== getAuthUser()?.id) throw new Error('Another account is signed in');
    await jsonStorage.setData({ key: 'cnTesselToken', value: identityToken });
  } catch (error) {
    throw new Unconfirmed(error);
  }
}

/** The token is old, or the account is gone. A 403 says that the account has to stay. */
const hasNoAccount = (error: unknown) => isTurnedAway(error) && error.status !== 403;

/**
 * Deletes the account. Where no answer comes, the end of the account may still be pushed. Whoever is
 * turned away may have none any more, since an earlier attempt was carried out, or only an old token;
 * turned away with a new one as well, the account is gone.
 */
export const deleteAccount = () =>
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
