import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import type { FormScrollProps } from './FormScrollProps';

/** Scrolls a form, and keeps the field that is being filled in above the keyboard. */
export const FormScroll = (props: FormScrollProps) => (
  <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" bottomOffset={40} {...props} />
);
