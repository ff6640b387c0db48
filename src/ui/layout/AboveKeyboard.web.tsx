import { View, type ViewProps } from 'react-native';
import type { KeyboardStickyViewProps } from 'react-native-keyboard-controller';

/** The keyboard of a browser makes the page smaller, and the bar moves with its edge. */
export const AboveKeyboard = ({ offset, ...view }: KeyboardStickyViewProps & ViewProps) => (
  <View {...view} />
);
