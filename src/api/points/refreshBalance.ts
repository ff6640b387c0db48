import type { QueryClient } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';

/**
 * Asks for the balance where an event may have been missed. An event that comes before the answer
 * is newer, and `followUserPoint` calls this request off.
 */
export const refreshBalance = (cache: QueryClient, uid: string) =>
  cache.refetchQueries({ queryKey: queryKeys.listenedUserPoint(uid) });
