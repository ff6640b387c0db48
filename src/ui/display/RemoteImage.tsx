import { Image } from 'expo-image';

import type { RemoteImageProps } from './RemoteImageProps';

/** A picture of the service. Once loaded, it is kept on the device. */
export function RemoteImage({
  uri,
  fit = 'cover',
  keeps = 'center',
  label,
  blurRadius,
  onError,
  style,
}: RemoteImageProps) {
  return (
    <Image
      source={uri ? { uri } : undefined}
      // From the disk alone, a face would be decoded again each time it scrolls into view.
      cachePolicy="memory-disk"
      contentFit={fit}
      contentPosition={keeps}
      accessible={Boolean(label)}
      accessibilityLabel={label}
      blurRadius={blurRadius}
      onError={onError}
      style={style}
    />
  );
}
