import type { QueryClient } from '@tanstack/react-query';

import { whenOnline } from '../client/isOnline';
import { receiveOwnUser } from '../users/patch';
import { getUser } from '../users/requests';
import { getAuthUser } from './authState';
import { atSessionEnd } from './endSession';

let callOff: (() => void) | undefined;

async function refresh(client: QueryClient) {
  callOff = undefined;
  const id = getAuthUser()?.id;
  if (!id) return;
  // Changes mark what they touch when they fail, and could not fetch it then.
  void client.refetchQueries({ type: 'active', predicate: ({ state }) => state.isInvalidated });
  receiveOwnUser(client, await getUser({ id }));
}

/**
 * For changes without an answer: as soon as there is a line again, the service tells what became of
 * them.
 */
export function refreshWhenOnline(client: QueryClient) {
  if (callOff) return;
  callOff = whenOnline(() => void refresh(client).catch(() => {}));
  atSessionEnd(() => {
    callOff?.();
    callOff = undefined;
  });
}
