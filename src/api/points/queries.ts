import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { queryKeys } from '../cache/queryKeys';
import { useAuthUserId } from '../session/authState';
import { getUserPoint, listenUserPoint } from './requests';

/** The balance of the signed-in person, kept current by live events. */
export function useListenMyPoint() {
  const uid = useAuthUserId();
  const queryClient = useQueryClient();

  useEffect(() => {
    if (!uid) return;
    const listenedKey = queryKeys.listenedUserPoint(uid);
    const listener = listenUserPoint({
      uid,
      callback(point) {
        // An answer that is still on its way is older than this event.
        void queryClient.cancelQueries({ queryKey: listenedKey });
        queryClient.setQueryData(listenedKey, point);
        queryClient.setQueryData(queryKeys.userPoint(uid), point);
      },
      started: () => void queryClient.invalidateQueries({ queryKey: listenedKey }),
    });
    return () => listener.unsubscribe();
  }, [queryClient, uid]);

  return useQuery({
    queryKey: queryKeys.listenedUserPoint(uid),
    queryFn: getUserPoint,
    enabled: uid !== '',
  });
}

/** The last balance that is known, whatever became of the requests since; 0 before the first. */
export function useMyPointAmount() {
  const { data } = useListenMyPoint();
  return { currentLanguageAmount: data?.amount ?? 0 };
}
