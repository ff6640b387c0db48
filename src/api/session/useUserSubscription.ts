import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { queryKeys } from '../cache/queryKeys';
import { ApiError } from '../client/ApiError';
import type { User } from '../users/contract';
import { getUser, listenUser } from '../users/requests';
import { setAuthUser } from './authState';
import { endSession } from './endSession';
import { ownDeletion } from './ownDeletion';

function receive(queryClient: QueryClient, userId: string, user: User | null) {
  if (user) {
    setAuthUser(user);
    queryClient.setQueryData(queryKeys.user(userId), user);
  } else if (!ownDeletion.receivePush()) {
    endSession(queryClient);
  }
}

/** The record as it is now; null when the account is gone, nothing when nobody could say. */
const ask = (id: string) =>
  getUser({ id }).catch((error: unknown) =>
    error instanceof ApiError && [401, 404].includes(error.status) ? null : undefined,
  );

/** Keeps the session's record as the service has it, for as long as someone is signed in. */
export function useUserSubscription({ userId }: { userId: string }) {
  const queryClient = useQueryClient();

  useEffect(() => {
    if (!userId) return;
    let newest = 0;
    const listener = listenUser({
      id: userId,
      callback(user) {
        newest += 1;
        receive(queryClient, userId, user);
      },
      async started() {
        const asked = ++newest;
        const user = await ask(userId);
        // An event since then, or the end of the session, is newer than this answer.
        if (user !== undefined && asked === newest) receive(queryClient, userId, user);
      },
    });
    return () => {
      newest += 1;
      listener.unsubscribe();
    };
  }, [queryClient, userId]);
}
