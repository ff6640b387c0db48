import { Platform } from 'react-native';

/**
 * A tap on a row counts while the keyboard is open. In a browser the list would pass the property on to
 * an element of the page, which does not know it.
 */
export const keepsKeyboard = Platform.select({
  web: {},
  default: { keyboardShouldPersistTaps: 'handled' as const },
});
