import type { QueryClient } from '@tanstack/react-query';
import { getDefaultStore } from 'jotai';

import { AnalyticsService } from '@/platform/AnalyticsService';
import { reportError } from '@/platform/reportError';
import { jsonStorage } from '@/platform/useStorage';
import { withinLimit } from '@/platform/withinLimit';

import { ApiError, isMissing } from '../client/ApiError';
import { receiveOwnUser } from '../users/patch';
import { getUser } from '../users/requests';
import { getAuthUser } from './authState';
import { atSessionEnd } from './endSession';
import { renewSession } from './renewSession';
import { sendForFirstScreen } from './sendForFirstScreen';
import { giveUpSignIn, signIn, signInStageAtom, signInUnderWay, stageAfter } from './signIn';

const RECORD_LIMIT = 3_000;

const store = getDefaultStore();

/**
 * Asks the publisher whose phone it is, since somebody may have changed its account while the app
 * was closed.
 */
async function checkAccount(queryClient: QueryClient) {
  if (await renewSession(queryClient)) AnalyticsService.track('account_login');
}

/**
 * Opens the app if the service accepts the stored token. The answer only counts if `isAwaited` is
 * true when it comes, since another sign-in may have been quicker.
 */
async function openWithRecord(
  queryClient: QueryClient,
  id: string,
  signInMethod: string,
  isAwaited = () => !getAuthUser(),
) {
  const user = await getUser({ id });
  if (!isAwaited()) return;
  // The publisher may be asking already, or the person may have just closed its dialog.
  const isAsked = signInUnderWay() || store.get(signInStageAtom) === 'closed';
  receiveOwnUser(queryClient, { ...user, isAnonymous: false, signInMethod });
  store.set(signInStageAtom, 'idle');
  atSessionEnd(giveUpSignIn);
  if (!isAsked) void checkAccount(queryClient);
}

/**
 * Opens the app for the person who was signed in when it was closed. If their token is no longer
 * valid, a complete sign-in follows. If the service is slow, a complete sign-in begins at the same
 * time, and the first of the two opens the app.
 */
export async function restoreSession(queryClient: QueryClient): Promise<void> {
  const keys = ['cnTesselUid', 'cnTesselToken', 'cnTesselIdp'];
  const [id, token, idp] = await jsonStorage.getAll<string>(keys);
  if (!id || !token || !idp) return store.set(signInStageAtom, 'idle');

  sendForFirstScreen(queryClient);
  const opening = openWithRecord(queryClient, id, idp).then(() => 'open', stageAfter);
  const start = await withinLimit(() => opening, RECORD_LIMIT).catch(() => 'slow');
  if (start === 'open') return;
  if (start === 'offline') return store.set(signInStageAtom, start);
  try {
    await signIn(queryClient);
  } catch (error) {
    reportError('The sign-in at the start failed', error);
    // The account is gone, so the sign-in begins anew, without an error on the screen.
    if (isMissing(error)) store.set(signInStageAtom, 'idle');
    // When the phone changes its network, all open requests fail, so the service is asked once more.
    // Its answer comes too late for people who have tried again, perhaps with another account.
    const hasFailed = () => store.get(signInStageAtom) === 'failed';
    if (!(error instanceof ApiError) && hasFailed()) {
      await openWithRecord(queryClient, id, idp, hasFailed).catch(() => {});
    }
  }
}
