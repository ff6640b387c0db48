import { Platform } from 'react-native';

/** A tap on a row counts while the keyboard is open. In a browser the property would end in the page. */
export const keepsKeyboard = Platform.select({
  web: {},
  default: { keyboardShouldPersistTaps: 'handled' as const },
});
