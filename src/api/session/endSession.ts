import type { QueryClient } from '@tanstack/react-query';

import { AnalyticsService } from '@/platform/AnalyticsService';
import { keptPictures } from '@/platform/keptPictures';
import { clearLibraryCaches } from '@/platform/libraryCaches';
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

function forget(queryClient: QueryClient) {
  httpClient.dropPending();
  endings.forEach((end) => end());
  endings.clear();
  queryClient.clear();
}

/** At once nothing of the person is shown, fetched or stored any more. */
function close(queryClient: QueryClient, leave: () => Promise<void>): Promise<void> {
  setAuthUser(null);
  forget(queryClient);
  // Screens may have asked for something as they closed.
  leaving = leave().then(() => forget(queryClient));
  return leaving;
}

/**
 * The way out for whoever signs out, and for an account that is gone. The promise never fails; it
 * resolves when the person is gone from the device as well.
 */
export const endSession = (queryClient: QueryClient) => close(queryClient, leaveDevice);

/**
 * The service doesn't let the person in. What they have not finished stays on the device, and their
 * id with it: it tells later whether the same person signs in. The promise never fails.
 */
export const turnAway = (queryClient: QueryClient) =>
  close(queryClient, async () => {
    await jsonStorage.removeData('cnTesselToken');
    await leavePublisher();
  });

/** Removes all that the app and its libraries have stored. */
export async function wipeDevice() {
  await jsonStorage.clear();
  await keptPictures
    .clear()
    .catch((error: unknown) => reportError('Kept pictures could not be removed', error));
  await clearLibraryCaches();
}

/** Tells whether the publisher will ask for an account at the next sign-in. */
export async function logOutOfPublisher(): Promise<boolean> {
  try {
    await withinLimit(() => TesselSDKService.logout(), SDK_LIMIT);
    return true;
  } catch (error) {
    reportError('The publisher could not sign out', error);
    return false;
  }
}

async function leavePublisher(): Promise<boolean> {
  if (!(await logOutOfPublisher())) return false;
  await withinLimit(() => AnalyticsService.signOut(), SDK_LIMIT).catch((error: unknown) =>
    reportError('The sign-out could not be counted', error),
  );
  return true;
}

/** Only the consent stays, so that it is asked for once. */
async function leaveDevice() {
  // At once, since whoever hands on their phone may end the app now.
  const leavingPublisher = leavePublisher();
  await wipeDevice();
  const hasLeft = await leavingPublisher;
  // Screens may have stored something as they closed.
  await wipeDevice();
  if (hasLeft) await jsonStorage.setData({ key: 'cnAlreadyTosAgreed', value: 'true' });
}
