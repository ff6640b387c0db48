import { Keyboard, Platform } from 'react-native';

/** A finger that scrolls the list closes the keyboard, which covers half of the text. */
export const closesKeyboard = Platform.select({
  // The browser takes the finger away from the page as soon as it scrolls.
  web: { onPointerCancel: () => Keyboard.dismiss() },
  default: { keyboardDismissMode: 'on-drag' as const },
});
