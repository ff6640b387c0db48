export type SystemPermission =
  'RECORD_AUDIO' | 'READ_MEDIA_IMAGES' | 'READ_EXTERNAL_STORAGE' | 'CAMERA' | 'POST_NOTIFICATIONS';

/**
 * `limited` gives access to a part, such as some pictures. `denied` may still be asked for; `blocked`
 * can only be changed in the phone's settings.
 */
export type PermissionState = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';
