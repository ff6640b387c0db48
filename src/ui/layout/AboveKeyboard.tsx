/** Moves up with the keyboard: for a bar at the lower edge of a form. */
export { KeyboardStickyView as AboveKeyboard } from 'react-native-keyboard-controller';
