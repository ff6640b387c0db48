import type { QueryClient } from '@tanstack/react-query';

import { isRefusal, pauseToldBy } from '../client/ApiError';
import { whenOnline } from '../client/isOnline';
import { receiveOwnUser } from '../users/patch';
import { getUser } from '../users/requests';
import { getAuthUserId } from './authState';
import { atSessionEnd } from './endSession';

let underWay: Promise<void> | undefined;

/** Fetches the person's own record, and tells whether the service has answered other than "later". */
const fetchOwnRecord = (client: QueryClient) =>
  getUser({ id: getAuthUserId() }).then(
    (user) => {
      receiveOwnUser(client, user);
      return true;
    },
    (error) => isRefusal(error) && !pauseToldBy(error),
  );

/**
 * For changes without an answer: as soon as the service answers again, it tells what became of them.
 * Resolves when it has told the person's own record, or when the session ends.
 */
export function refreshWhenOnline(client: QueryClient): Promise<void> {
  underWay ??= new Promise((resolve) => {
    const end = () => {
      callOff();
      underWay = undefined;
      resolve();
    };
    const callOff = whenOnline(
      () => {
        // Changes mark what they touch when they fail, and could not fetch it then.
        void client.refetchQueries({
          type: 'active',
          predicate: ({ state }) => state.isInvalidated,
        });
        end();
      },
      () => fetchOwnRecord(client),
    );
    atSessionEnd(end);
  });
  return underWay;
}
