import NativeSlider from '@react-native-community/slider';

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
    thumbTintColor={thumbImageUrl ? undefined : color}
    thumbImage={thumbImageUrl ? { uri: thumbImageUrl } : undefined}
    onValueChange={(next) => onChange(Math.round(next))}
  />
);
