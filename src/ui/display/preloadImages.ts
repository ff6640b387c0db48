import { Image } from 'expo-image';

/** Puts pictures into the cache of the device before they are shown. */
export function preloadImages(urls: readonly string[]) {
  if (urls.length > 0) void Image.prefetch([...urls]);
}
