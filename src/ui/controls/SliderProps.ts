export type SliderProps = {
  label: string;
  /** A whole number from 0 to `max`. */
  value: number;
  max: number;
  /** What the value means, for those who cannot see the slider. */
  valueText: string;
  color: string;
  trackColor: string;
  onChange: (value: number) => void;
};
