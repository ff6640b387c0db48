export { type AppUpdateInfo, CAN_UPDATE_ITSELF, fetchAppUpdateInfo } from './fetchAppUpdateInfo';
export { useAppManualUpdater } from './hooks/useAppManualUpdater';
export { type PermissionFeature, useAppPermissions } from './hooks/useAppPermissions';
export { useFormPicture } from './hooks/useFormPicture';
export { useImageCropPicker } from './hooks/useImageCropPicker';
export { useImageUpload } from './hooks/useImageUpload';
export { useRequestStoreReview } from './hooks/useRequestStoreReview';
export type { PickedImage } from './PickedImage';
