import type { TextInputProps } from 'react-native';

/** Properties for a text field with one line: the Enter key leads to the next field. */
export const enterLeadsTo = (
  focusNext: () => void,
): Pick<TextInputProps, 'returnKeyType' | 'submitBehavior' | 'onSubmitEditing'> => ({
  returnKeyType: 'next',
  // Otherwise, the keyboard would close and open again.
  submitBehavior: 'submit',
  onSubmitEditing: focusNext,
});
