import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { RemoteImageProps } from './RemoteImageProps';

type Picture = ViewStyle & { backgroundImage?: string; backgroundSize: string };

/**
 * The browser keeps pictures by itself. One element with a background: lists have many of them, and
 * `object-fit` comes out squashed where a screen is captured.
 */
export function RemoteImage({ uri, fit = 'cover', label, blurRadius, style }: RemoteImageProps) {
  const picture: Picture = {
    // The escapes of JSON are those of a text in CSS.
    backgroundImage: uri ? `url(${JSON.stringify(uri)})` : undefined,
    backgroundSize: fit,
    filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
  };
  return (
    <View
      role={label ? 'img' : undefined}
      aria-label={label}
      style={[styles.centred, picture, style]}
    />
  );
}

const centred: ViewStyle & Record<`background${'Position' | 'Repeat' | 'Origin'}`, string> = {
  backgroundPosition: 'center',
  backgroundRepeat: 'no-repeat',
  // Beneath the border too, or a round picture has flat sides.
  backgroundOrigin: 'border-box',
};
const styles = StyleSheet.create({ centred });
