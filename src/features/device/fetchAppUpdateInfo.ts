import { Platform } from 'react-native';

import { APP_VERSION } from '@/platform/appVersion';
import { compareAppVersion } from '@/platform/compareAppVersion';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';
import { CDN_BASE_URL, isProduction } from '@/platform/settings';
import { readWebAddress, type WebAddress } from '@/platform/webAddress';

/** The packages are Android's. A browser plays an Android phone. */
export const CAN_UPDATE_ITSELF = Platform.OS !== 'ios';

export type AppUpdateInfo = {
  /** A newer version that can be downloaded. */
  hasUpdate: boolean;
  currentVersion: string;
  newVersion?: string;
  downloadUrl?: WebAddress;
  /** The app must not be used without it. */
  force: boolean;
};

/** Packages come over https, in development also from the service on this machine. */
export function readPackageAddress(given: unknown): WebAddress | undefined {
  const address = typeof given === 'string' ? readWebAddress(given) : undefined;
  if (address?.startsWith('https://')) return address;
  return !isProduction() && address?.startsWith(CDN_BASE_URL) ? address : undefined;
}

/** An error page is JSON too, so nothing in it is taken for granted. */
type VersionFile = { version?: unknown; downloadUrl?: unknown; force?: unknown } | null;

const isVersion = (text: unknown): text is string =>
  typeof text === 'string' && /^\d+(\.\d+)*$/.test(text);

/** Whether there is a newer version of this app. Fails when nobody can tell. */
export async function fetchAppUpdateInfo(): Promise<AppUpdateInfo> {
  // Phones heed no `no-store`, and may keep the file for days.
  const answer = await fetch(`${CDN_BASE_URL}app_version.json?t=${Date.now()}`);
  const file = (await answer.json()) as VersionFile;
  const force = Boolean(file?.force);
  const newVersion = isVersion(file?.version) ? file.version : undefined;
  const isNewer = newVersion !== undefined && compareAppVersion(APP_VERSION, newVersion) < 0;
  if (!isNewer) return { hasUpdate: false, currentVersion: APP_VERSION, newVersion, force };

  const given = file?.downloadUrl || (await TesselSDKService.getDownloadUrl()).downloadUrl;
  const downloadUrl = readPackageAddress(given);
  const hasUpdate = downloadUrl !== undefined;
  return { hasUpdate, currentVersion: APP_VERSION, newVersion, downloadUrl, force };
}
