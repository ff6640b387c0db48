import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { getAuthUser, useAuthUserId } from '../session/authState';
import { getUser } from './requests';

export function useUserById({ userId }: { userId: string }) {
  const isOwn = useAuthUserId() === userId;
  return useQuery({
    queryKey: queryKeys.user(userId),
    queryFn: () => getUser({ id: userId }),
    // The person's own record came with the session, which keeps it current.
    enabled: userId !== '' && !isOwn,
    initialData: () => (isOwn ? (getAuthUser() ?? undefined) : undefined),
  });
}
