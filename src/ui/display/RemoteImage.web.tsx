import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { RemoteImageProps } from './RemoteImageProps';

type Picture = ViewStyle & {
  backgroundImage?: string;
  backgroundSize: string;
  backgroundPosition: string;
};

/**
 * Browsers cache pictures by themselves. This is a single element with a background image, because
 * lists contain many of them and `object-fit` is distorted in screenshots of a screen.
 */
export function RemoteImage({
  uri,
  fit = 'cover',
  keeps = 'center',
  label,
  blurRadius,
  onError,
  style,
}: RemoteImageProps) {
  useLoadFailure(uri, onError);
  const picture: Picture = {
    // JSON and CSS escape texts in the same way.
    backgroundImage: uri ? `url(${JSON.stringify(uri)})` : undefined,
    backgroundSize: fit,
    backgroundPosition: `${keeps} center`,
    filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
  };
  return (
    <View
      role={label ? 'img' : undefined}
      aria-label={label}
      style={[styles.picture, picture, style]}
    />
  );
}

/** Backgrounds do not tell that they could not be loaded, an image with the same address does. */
function useLoadFailure(uri: string | null | undefined, onError?: () => void) {
  const tell = useEffectEvent(() => onError?.());
  const isWatched = onError !== undefined;
  useEffect(() => {
    if (!uri || !isWatched) return undefined;
    const image = new Image();
    image.onerror = () => tell();
    image.src = uri;
    return () => {
      image.onerror = null;
    };
  }, [uri, isWatched]);
}

const picture: ViewStyle & Record<`background${'Repeat' | 'Origin'}`, string> = {
  backgroundRepeat: 'no-repeat',
  // Also behind the border, or round pictures get flat sides.
  backgroundOrigin: 'border-box',
};
const styles = StyleSheet.create({ picture });
