import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** Scrolls a form, and keeps the field that is being filled in above the keyboard. */
export const FormScroll = (props: ScrollViewProps) => (
  <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" bottomOffset={40} {...props} />
);
