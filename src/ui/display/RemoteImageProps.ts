import type { ImageStyle, StyleProp } from 'react-native';

export type RemoteImageProps = {
  /** Without an address there is only the style's background. */
  uri: string | null | undefined;
  fit?: 'cover' | 'contain';
  /** The part that stays in sight where the picture is cut, or where it stands if there is room. */
  keeps?: 'center' | 'right';
  /** What it shows. Without one it is decoration to a screen reader. */
  label?: string;
  /** In points, for pictures that only stand behind something. */
  blurRadius?: number;
  onError?: () => void;
  style?: StyleProp<ImageStyle>;
};
