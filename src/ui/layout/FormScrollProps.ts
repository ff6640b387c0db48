import type { RefCallback } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

export type FormScrollProps = {
  ref?: RefCallback<Pick<ScrollView, 'scrollTo'>>;
} & ScrollViewProps;
