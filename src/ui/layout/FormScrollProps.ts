import type { RefCallback } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

export type FormScrollProps = {
  ref?: RefCallback<Pick<ScrollViewInstance, 'scrollTo'>>;
  /** What stays free between the field in use and the keyboard, more where a bar stands above it. */
  bottomOffset?: number;
} & ScrollViewProps;
