import NativeSlider from '@react-native-community/slider';
import { StyleSheet, View } from 'react-native';

import { RemoteImage } from '@/ui/display/RemoteImage';

import type { SliderProps } from './SliderProps';

/** Chooses a step by sliding, or by a tap on its place. */
export const Slider = ({
  label,
  value,
  max,
  valueText,
  color,
  trackColor,
  thumbImageUrl,
  onChange,
}: SliderProps) => (
  <View>
    <NativeSlider
      accessibilityLabel={label}
      accessibilityValue={{ text: valueText }}
      value={value}
      minimumValue={0}
      maximumValue={max}
      step={1}
      tapToSeek
      minimumTrackTintColor={trackColor ? color : 'transparent'}
      maximumTrackTintColor={trackColor ?? 'transparent'}
      thumbTintColor={thumbImageUrl ? 'transparent' : color}
      onValueChange={(next) => onChange(Math.round(next))}
    />
    {/* Android's slider would load the picture itself, and the whole app would stand still for it. */}
    {thumbImageUrl && (
      <View style={styles.track}>
        <RemoteImage
          uri={thumbImageUrl}
          style={[styles.thumb, { left: `${(100 * value) / max}%` }]}
        />
      </View>
    )}
  </View>
);

const THUMB = 30;

const styles = StyleSheet.create({
  // Android keeps the ends of a slider's track this far from its edges.
  track: { ...StyleSheet.absoluteFill, right: 16, left: 16, pointerEvents: 'none' },
  thumb: {
    position: 'absolute',
    top: '50%',
    width: THUMB,
    height: THUMB,
    marginTop: -THUMB / 2,
    marginLeft: -THUMB / 2,
  },
});
