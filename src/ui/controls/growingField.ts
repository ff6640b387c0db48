import { Platform, type TextStyle } from 'react-native';

/** Makes a multi-line field grow with its text in browsers. On phones it does so by itself. */
export const growingField = Platform.OS === 'web' && ({ fieldSizing: 'content' } as TextStyle);
