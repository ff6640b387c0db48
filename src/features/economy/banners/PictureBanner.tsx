import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/ui/controls/Touchable';
import { RemoteImage } from '@/ui/display/RemoteImage';

type PictureBannerProps = {
  uri: string | undefined;
  /** The part that stays in sight where the text makes the banner higher. */
  keeps?: 'right';
  /** Width divided by height. */
  aspectRatio: number | undefined;
  /** What it leads to, where nothing is written on it. */
  label?: string;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
  /** Stands on the picture. */
  children?: ReactNode;
};

/** A picture that can be pressed. A large text on it makes it higher. */
export function PictureBanner({
  uri,
  keeps,
  aspectRatio,
  label,
  onPress,
  style,
  children,
}: PictureBannerProps) {
  return (
    <Touchable aria-label={label} onPress={onPress} style={[styles.banner, style]}>
      <RemoteImage uri={uri} keeps={keeps} style={StyleSheet.absoluteFill} />
      <View style={[styles.strut, { aspectRatio }]} />
      <View style={styles.words}>{children}</View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', borderRadius: 10, overflow: 'hidden' },
  // Gives the banner the shape of its picture, and lets a large text make it higher.
  strut: { width: '100%', marginRight: '-100%' },
  words: { width: '100%' },
});
