export type SystemPermission =
  'RECORD_AUDIO' | 'READ_MEDIA_IMAGES' | 'READ_EXTERNAL_STORAGE' | 'CAMERA' | 'POST_NOTIFICATIONS';

/** `denied` may still be asked for; `blocked` can only be changed in the phone's settings. */
export type PermissionState = 'granted' | 'denied' | 'blocked' | 'unavailable';
