import type { QueryClient } from '@tanstack/react-query';

import type { Undo } from '../cache/patchRecord';
import { queryKeys } from '../cache/queryKeys';
import { getAuthUser, setAuthUser } from '../session/authState';
import { atSessionEnd } from '../session/endSession';
import type { User, UserUpdate } from './contract';

/** The signed-in person's record as the service told it last, and what it has yet to confirm. */
let told: User | null = null;
let unconfirmed: readonly UserUpdate[] = [];

const forgetChanges = () => {
  unconfirmed = [];
};

/**
 * The one way to put the own record into the session and the cache. Changes that are on their way to
 * the service stay in sight, whatever it tells meanwhile.
 */
export function receiveOwnUser(client: QueryClient, user: User) {
  told = user;
  const shown: User = Object.assign({}, user, ...unconfirmed);
  setAuthUser(shown);
  client.setQueryData(queryKeys.user(user.id), shown);
}

/** Shows a change of the own record before the service has it. */
export function patchOwnUser(
  client: QueryClient,
  fields: UserUpdate,
): { undo: Undo; confirm: () => void } {
  const known = unconfirmed.length > 0 ? told : getAuthUser();
  if (!known) throw new Error('User not found');
  const change = { ...fields };
  unconfirmed = [...unconfirmed, change];
  atSessionEnd(forgetChanges);
  receiveOwnUser(client, known);

  const settle = (savedFields: UserUpdate) => {
    // Not there any more when the session has ended since.
    if (!told || !unconfirmed.includes(change)) return;
    unconfirmed = unconfirmed.filter((each) => each !== change);
    receiveOwnUser(client, { ...told, ...savedFields });
  };
  return { undo: () => settle({}), confirm: () => settle(change) };
}
