import type { PickedImage } from './PickedImage';

/**
 * Opens the phone's gallery. Resolves as soon as the person has chosen, with a function that reads
 * the pictures. Resolves with null if they choose nothing.
 */
export async function chooseImages(
  allowsMultipleSelection: boolean,
): Promise<(() => Promise<PickedImage[]>) | null> {
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection,
  });
  if (!assets?.length) return null;
  return async () =>
    assets.map(({ uri, mimeType, width, height }) => ({
      path: uri,
      mime: mimeType ?? '',
      width,
      height,
    }));
}
