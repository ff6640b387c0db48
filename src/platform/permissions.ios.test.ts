import {
  getMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
} from 'expo-image-picker';

import { checkPermission } from './permissions.ios';

jest.mock('expo-audio', () => ({}));
jest.mock('expo-image-picker', () => ({ getMediaLibraryPermissionsAsync: jest.fn() }));

test.each([
  [{ granted: true, accessPrivileges: 'all' }, 'granted'],
  [{ granted: true, accessPrivileges: 'limited' }, 'limited'],
  [{ granted: false, canAskAgain: true }, 'denied'],
  [{ granted: false, canAskAgain: false }, 'blocked'],
])('an iPhone that answers %j has the permission %s', async (answer, expected) => {
  jest
    .mocked(getMediaLibraryPermissionsAsync)
    .mockResolvedValue(answer as MediaLibraryPermissionResponse);
  expect(await checkPermission('READ_MEDIA_IMAGES')).toBe(expected);
  expect(await checkPermission('POST_NOTIFICATIONS')).toBe('unavailable');
});
