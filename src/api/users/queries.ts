import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { useAuthUserId } from '../session/authState';
import { getUser } from './requests';

export function useUserById({ userId }: { userId: string }) {
  const isOwn = useAuthUserId() === userId;
  return useQuery({
    queryKey: queryKeys.user(userId),
    queryFn: () => getUser({ id: userId }),
    enabled: userId !== '',
    // The session's subscription keeps the person's own record current.
    staleTime: isOwn ? Infinity : 0,
  });
}
