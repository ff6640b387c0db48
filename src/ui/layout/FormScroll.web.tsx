import { ScrollView, type ScrollViewProps } from 'react-native';

/** Browsers scroll the focused field into view by themselves. */
export const FormScroll = (props: ScrollViewProps) => <ScrollView {...props} />;
