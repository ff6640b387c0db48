export type SliderProps = {
  label: string;
  /** A whole number from 0 to `max`. */
  value: number;
  max: number;
  /** What the value means, for those who cannot see the slider. */
  valueText: string;
  color: string;
  /** Without it only the thumb is drawn, over whatever stands behind. */
  trackColor?: string;
  /** The address of a picture, in place of the plain thumb. */
  thumbImageUrl?: string;
  onChange: (value: number) => void;
};
