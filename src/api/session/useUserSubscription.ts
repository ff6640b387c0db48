import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { after } from '@/platform/after';

import { queryKeys } from '../cache/queryKeys';
import { ApiError } from '../client/ApiError';
import { followRecord } from '../live/followRecord';
import type { User } from '../users/contract';
import { receiveOwnUser } from '../users/patch';
import { getUser, listenUser } from '../users/requests';
import { endSession } from './endSession';
import { ownDeletion } from './ownDeletion';

/** Null stands for an account that is gone. */
function receive(queryClient: QueryClient, user: User | null) {
  if (user) receiveOwnUser(queryClient, user);
  else if (!ownDeletion.receivePush()) endSession(queryClient);
}

const ask = (id: string): Promise<User | null> =>
  getUser({ id }).catch((error: unknown) => {
    if (error instanceof ApiError && [401, 404].includes(error.status)) return null;
    throw error;
  });

/** Keeps the session's record as the service has it, for as long as someone is signed in. */
export function useUserSubscription({ userId }: { userId: string }) {
  const queryClient = useQueryClient();

  useEffect(() => {
    if (!userId) return;
    return followRecord({
      cache: queryClient,
      queryKey: queryKeys.user(userId),
      after,
      ask: () => ask(userId),
      asksWhenQuiet: true,
      listen: (observer) => listenUser({ id: userId, ...observer }),
      receive: (user) => receive(queryClient, user),
    });
  }, [queryClient, userId]);
}
