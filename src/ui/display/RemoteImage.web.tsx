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
  style,
}: RemoteImageProps) {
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

const picture: ViewStyle & Record<`background${'Repeat' | 'Origin'}`, string> = {
  backgroundRepeat: 'no-repeat',
  // Also behind the border, or round pictures get flat sides.
  backgroundOrigin: 'border-box',
};
const styles = StyleSheet.create({ picture });
