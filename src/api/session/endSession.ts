import type { QueryClient } from '@tanstack/react-query';

import { keptPictures } from '@/platform/keptPictures';

import { httpClient } from '../client/HttpClient';
import { setAuthUser } from './authState';

const endings = new Set<() => void>();

/** For what goes on for a person without a screen, and must end with their session. */
export const atSessionEnd = (end: () => void) => void endings.add(end);

/** Forgets a person in memory, and their pictures that were not sent. Whoever signs in next finds nothing of them, nor gets their answers. */
export function endSession(queryClient: QueryClient) {
  setAuthUser(null);
  httpClient.dropPending();
  endings.forEach((end) => end());
  endings.clear();
  keptPictures.clear().catch((error: unknown) => console.error('[KeptPictures]', error));
  queryClient.clear();
}
