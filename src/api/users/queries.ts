import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { getUser } from './requests';

export function useUserById({ userId }: { userId: string }) {
  return useQuery({
    queryKey: queryKeys.user(userId),
    queryFn: () => getUser({ id: userId }),
    enabled: userId !== '',
  });
}
