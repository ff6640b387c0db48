import type { TextInputInstance } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';

/**
 * Opens the keyboard for a field. After the back key has closed it, the field keeps the focus, and
 * `focus` does nothing.
 */
export function startTyping(field: TextInputInstance) {
  if (field.isFocused()) KeyboardController.setFocusTo('current');
  else field.focus();
}
