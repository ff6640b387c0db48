import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { after } from '@/platform/after';

import { queryKeys } from '../cache/queryKeys';
import { useAuthUserId } from '../session/authState';
import { followUserPoint } from './followUserPoint';
import { getUserPoint, listenUserPoint } from './requests';

/** The balance of the signed-in person, kept current by live events. */
export function useListenMyPoint() {
  const uid = useAuthUserId();
  const queryClient = useQueryClient();

  useEffect(() => {
    if (!uid) return;
    return followUserPoint({
      cache: queryClient,
      uid,
      listen: listenUserPoint,
      ask: getUserPoint,
      after,
    });
  }, [queryClient, uid]);

  return useQuery({
    queryKey: queryKeys.listenedUserPoint(uid),
    queryFn: getUserPoint,
    enabled: uid !== '',
    // Whoever follows it hears of each change.
    staleTime: Infinity,
  });
}

/** The last balance that is known, whatever became of the requests since; 0 before the first. */
export function useMyPointAmount() {
  const { data } = useListenMyPoint();
  return { currentLanguageAmount: data?.amount ?? 0 };
}
