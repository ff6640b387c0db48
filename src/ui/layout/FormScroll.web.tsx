import { ScrollView } from 'react-native';

import type { FormScrollProps } from './FormScrollProps';

/** Browsers scroll the focused field into view by themselves. */
export const FormScroll = ({ bottomOffset, ...props }: FormScrollProps) => (
  <ScrollView {...props} />
);
