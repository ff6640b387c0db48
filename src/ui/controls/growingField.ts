import { Platform, type TextStyle } from 'react-native';

/** Lets a field of several lines grow with its text, as it does on a phone by itself. */
export const growingField = Platform.OS === 'web' && ({ fieldSizing: 'content' } as TextStyle);
