import type { QueryClient } from '@tanstack/react-query';

import { AnalyticsService } from '@/platform/AnalyticsService';
import { keptPictures } from '@/platform/keptPictures';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { reportError } from '@/platform/reportError';
import { jsonStorage } from '@/platform/useStorage';
import { withinLimit } from '@/platform/withinLimit';

import { httpClient } from '../client/HttpClient';
import { setAuthUser } from './authState';

/** The publisher's SDK may never answer, and the person waits to sign in again. */
const SDK_LIMIT = 5_000;

const endings = new Set<() => void>();

/** For what goes on for a person without a screen, and must end with their session. */
export const atSessionEnd = (end: () => void) => void endings.add(end);

let leaving: Promise<void> = Promise.resolve();

/** Whoever signs in waits for this, or would meet what is left of the session before. */
export const sessionHasEnded = () => leaving;

/**
 * The one way out of a session, whoever ended it. At once nothing of the person is shown, fetched or
 * stored any more. The promise never fails; it resolves when they are gone from the device as well.
 */
export function endSession(queryClient: QueryClient): Promise<void> {
  setAuthUser(null);
  httpClient.dropPending();
  endings.forEach((end) => end());
  endings.clear();
  queryClient.clear();
  leaving = leaveDevice();
  return leaving;
}

/** Removes all that the app has stored. */
export async function wipeDevice() {
  await jsonStorage.clear();
  await keptPictures
    .clear()
    .catch((error: unknown) => reportError('Kept pictures could not be removed', error));
}

/** Only the consent stays, so that it is asked for once. */
async function leaveDevice() {
  await wipeDevice();
  try {
    await withinLimit(() => TesselSDKService.logout(), SDK_LIMIT);
  } catch (error) {
    reportError('The publisher could not sign out', error);
    return;
  } finally {
    // Screens may have stored something as they closed.
    await wipeDevice();
  }
  await jsonStorage.setData({ key: 'cnAlreadyTosAgreed', value: 'true' });
  await withinLimit(() => AnalyticsService.signOut(), SDK_LIMIT).catch((error: unknown) =>
    reportError('The sign-out could not be counted', error),
  );
}
