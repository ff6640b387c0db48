import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/** A phone knows by itself where a line may end. */
export const lineBreaks = (_text: ReactNode): TextStyle | undefined => undefined;
