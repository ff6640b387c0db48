import type { QueryClient } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { RecordChanges } from '../cache/RecordChanges';
import { getAuthUser, setAuthUser } from '../session/authState';
import { atSessionEnd } from '../session/endSession';
import type { User, UserUpdate } from './contract';

/** Those of the own record. */
let changes = new RecordChanges<UserUpdate>();

const forgetChanges = () => {
  changes = new RecordChanges();
};

function show(client: QueryClient, user: User) {
  setAuthUser(user);
  client.setQueryData(queryKeys.user(user.id), user);
}

/**
 * The one way to put the own record into the session and the cache. Changes that are on their way to
 * the service stay in sight, whatever it tells meanwhile.
 */
export const receiveOwnUser = (client: QueryClient, user: User) =>
  show(client, changes.receive(user));

/**
 * Shows a change of the own record before the service has it. Call the returned function with its
 * outcome: what was not made is undone, except where the person has made another change since.
 */
export function patchOwnUser(client: QueryClient, fields: UserUpdate) {
  const shown = getAuthUser();
  if (!shown) throw new Error('User not found');
  const ofThisSession = changes;
  const change = { ...fields };
  changes.begin(change, shown);
  atSessionEnd(forgetChanges);
  show(client, { ...shown, ...change });
  return (isMade: boolean) => {
    const user = getAuthUser();
    if (user && changes === ofThisSession)
      show(client, { ...user, ...changes.end(change, isMade) });
  };
}
