import { PermissionsAndroid, Platform } from 'react-native';

import type { PermissionState, SystemPermission } from './SystemPermission';

export const ANDROID_API_LEVEL = Number(Platform.Version);

const firstLevels: Partial<Record<SystemPermission, number>> = {
  READ_MEDIA_IMAGES: 33,
  POST_NOTIFICATIONS: 33,
};

const isKnown = (permission: SystemPermission) =>
  ANDROID_API_LEVEL >= (firstLevels[permission] ?? 0);

/** Android tells of a permission that is refused for good only when it is asked for. */
export async function checkPermission(permission: SystemPermission): Promise<PermissionState> {
  if (!isKnown(permission)) return 'unavailable';
  const isGranted = await PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS[permission]);
  return isGranted ? 'granted' : 'denied';
}

/** Shows the system's own question, unless it was answered for good. */
export async function requestPermission(permission: SystemPermission): Promise<PermissionState> {
  if (!isKnown(permission)) return 'unavailable';
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS[permission]);
  return answer === 'never_ask_again' ? 'blocked' : answer;
}
