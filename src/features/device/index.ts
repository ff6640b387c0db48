export { type AppUpdateInfo, fetchAppUpdateInfo } from './fetchAppUpdateInfo';
export { useAppManualUpdater } from './hooks/useAppManualUpdater';
export { type PermissionFeature, useAppPermissions } from './hooks/useAppPermissions';
export { useImageCropPicker } from './hooks/useImageCropPicker';
export { useImageUpload } from './hooks/useImageUpload';
export type { PickedImage } from './PickedImage';
