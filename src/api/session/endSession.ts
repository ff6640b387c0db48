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

/** For work that goes on without a screen. It has to end with the person's session. */
export const atSessionEnd = (end: () => void) => void endings.add(end);

let leaving: Promise<void> = Promise.resolve();

/** Every sign-in waits for this. Otherwise the next person would find data of the last session. */
export const sessionHasEnded = () => leaving;

function forget(queryClient: QueryClient) {
  httpClient.dropPending();
  endings.forEach((end) => end());
  endings.clear();
  queryClient.clear();
}

/** From this moment on, nothing of the person is shown, fetched or stored. */
function close(queryClient: QueryClient, leave: () => Promise<void>): Promise<void> {
  setAuthUser(null);
  forget(queryClient);
  // Screens may have started requests while they closed.
  leaving = leave().then(() => forget(queryClient));
  return leaving;
}

/**
 * Ends the session when the person signs out, or when their account is gone. The promise never
 * fails. It resolves when the person's data is deleted from the device, too.
 */
export const endSession = (queryClient: QueryClient) => close(queryClient, leaveDevice);

/**
 * Ends the session when the service refuses the sign-in. The person's unfinished work stays on the
 * device, together with their id, which shows later whether the same person signs in. The promise
 * never fails.
 */
export const turnAway = (queryClient: QueryClient) =>
  close(queryClient, async () => {
    await jsonStorage.removeData('cnTesselToken');
    await leavePublisher();
  });

/** Deletes everything that the app and its libraries have stored. */
export async function wipeDevice() {
  await jsonStorage.clear();
  await keptPictures
    .clear()
    .catch((error: unknown) => reportError('Kept pictures could not be removed', error));
  await clearLibraryCaches();
}

/**
 * Resolves to whether the publisher has signed the person out, so that it asks for an account at
 * the next sign-in.
 */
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

/** Deletes everything on the device. */
async function leaveDevice() {
  // This begins at once, since people who hand on their phone may end the app now.
  const leavingPublisher = leavePublisher();
  await wipeDevice();
  const hasLeft = await leavingPublisher;
  // Screens may have stored something while they closed.
  await wipeDevice();
  // People are asked for their consent only once, and after that the sign-in begins by itself. If
  // the publisher has not signed the person out, it would bring the same account back.
  if (hasLeft) await jsonStorage.setData({ key: 'cnAlreadyTosAgreed', value: 'true' });
}
