import type { QueryClient } from '@tanstack/react-query';
import { getDefaultStore } from 'jotai';

import { AnalyticsService } from '@/platform/AnalyticsService';
import { jsonStorage } from '@/platform/useStorage';
import { withinLimit } from '@/platform/withinLimit';

import { isTurnedAway } from '../client/ApiError';
import { receiveOwnUser } from '../users/patch';
import { getUser } from '../users/requests';
import { renewSession } from './renewSession';
import { sendForFirstScreen } from './sendForFirstScreen';
import { signIn, signInStageAtom } from './signIn';

const RECORD_LIMIT = 3_000;

const store = getDefaultStore();

/**
 * Brings back who was signed in when the app was closed. The service lets them in with the stored
 * token, and the publisher is asked while they look at their chats. A token that is no longer good
 * leads through the whole sign-in.
 */
export async function restoreSession(queryClient: QueryClient): Promise<void> {
  const keys = ['cnTesselUid', 'cnTesselToken', 'cnTesselIdp'];
  const [id, token, idp] = await jsonStorage.getAll<string>(keys);
  if (!id || !token || !idp) return store.set(signInStageAtom, 'idle');

  sendForFirstScreen(queryClient);
  const user = await withinLimit(() => getUser({ id }), RECORD_LIMIT).catch(() => null);
  if (user) {
    receiveOwnUser(queryClient, { ...user, isAnonymous: false, signInMethod: idp });
    store.set(signInStageAtom, 'idle');
    if (await renewSession(queryClient)) AnalyticsService.track('account_login');
    return;
  }
  try {
    await signIn(queryClient);
  } catch (error) {
    console.error('Authentication failed:', error);
    // Nobody is remembered any more, so the sign-in begins afresh.
    if (isTurnedAway(error)) store.set(signInStageAtom, 'idle');
  }
}
