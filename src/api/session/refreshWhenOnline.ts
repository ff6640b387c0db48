import type { QueryClient } from '@tanstack/react-query';

import { ApiError } from '../client/ApiError';
import { whenOnline } from '../client/isOnline';
import { receiveOwnUser } from '../users/patch';
import { getUser } from '../users/requests';
import { getAuthUser } from './authState';
import { atSessionEnd } from './endSession';

let underWay: Promise<void> | undefined;

async function refresh(client: QueryClient) {
  const id = getAuthUser()?.id;
  if (!id) return;
  // Changes mark what they touch when they fail, and could not fetch it then.
  void client.refetchQueries({ type: 'active', predicate: ({ state }) => state.isInvalidated });
  receiveOwnUser(client, await getUser({ id }));
}

/**
 * For changes without an answer: as soon as there is a line again, the service tells what became of
 * them. Resolves when it has, or when the session ends.
 */
export function refreshWhenOnline(client: QueryClient): Promise<void> {
  underWay ??= new Promise((resolve) => {
    let callOff = () => {};
    const end = () => {
      callOff();
      underWay = undefined;
      resolve();
    };
    const wait = () => {
      callOff = whenOnline(
        () =>
          void refresh(client).then(end, (error: unknown) =>
            error instanceof ApiError ? end() : wait(),
          ),
      );
    };
    wait();
    atSessionEnd(end);
  });
  return underWay;
}
