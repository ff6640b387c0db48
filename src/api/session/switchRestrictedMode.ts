import type { QueryClient } from '@tanstack/react-query';

import { isRefusal } from '../client/ApiError';
import type { BodyOf } from '../contract';
import { receiveOwnUser } from '../users/patch';
import { getUser } from '../users/requests';
import { getAuthUser } from './authState';
import { toggleRestrictedMode } from './requests';

/** Switches the minor mode. Where the answer is lost, the person's record tells whether it is done. */
export async function switchRestrictedMode(
  client: QueryClient,
  change: BodyOf<'POST /me/restricted-mode'>,
): Promise<void> {
  try {
    await toggleRestrictedMode(change);
  } catch (error) {
    const id = getAuthUser()?.id;
    if (isRefusal(error) || !id) throw error;
    const user = await getUser({ id });
    receiveOwnUser(client, user);
    if (Boolean(user.restrictedMode) !== change.restrictedMode) throw error;
  }
}
