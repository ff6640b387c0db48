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
    const listener = listenUserPoint({
      uid,
      callback(point) {
        queryClient.setQueryData(queryKeys.listenedUserPoint(uid), point);
        queryClient.setQueryData(queryKeys.userPoint(uid), point);
      },
      started: () =>
        void queryClient.invalidateQueries({ queryKey: queryKeys.listenedUserPoint(uid) }),
    });
    return () => listener.unsubscribe();
  }, [queryClient, uid]);

  return useQuery({
    queryKey: queryKeys.listenedUserPoint(uid),
    queryFn: getUserPoint,
    enabled: uid !== '',
  });
}

export function useMyPointAmount() {
  const { data } = useListenMyPoint();
  return { currentLanguageAmount: data?.amount ?? 0 };
}
