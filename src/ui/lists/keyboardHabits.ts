import { Keyboard, Platform } from 'react-native';

/**
 * The keyboard covers half of a list. A finger that scrolls the list closes it, and a tap on a row
 * presses the row at once.
 */
export const keyboardHabits = Platform.select({
  // The browser takes the finger away from the page as soon as it scrolls.
  web: { onPointerCancel: () => Keyboard.dismiss() },
  default: {
    keyboardDismissMode: 'on-drag' as const,
    keyboardShouldPersistTaps: 'handled' as const,
  },
});
