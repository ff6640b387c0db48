import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/** Phones break lines at the right places by themselves. */
export const lineBreaks = (_text: ReactNode): TextStyle | undefined => undefined;
