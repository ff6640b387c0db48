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
