import type { QueryClient } from '@tanstack/react-query';

import { httpClient } from '../client/HttpClient';
import { endMessageRoad } from '../messages/useMessageRoad';
import { setAuthUser } from './authState';

/** Forgets a person in memory. Whoever signs in next finds nothing of them, nor gets their answers. */
export function endSession(queryClient: QueryClient) {
  setAuthUser(null);
  httpClient.dropPending();
  endMessageRoad(queryClient);
  queryClient.clear();
}
