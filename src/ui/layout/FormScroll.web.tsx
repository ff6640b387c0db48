import { ScrollView, type ScrollViewProps } from 'react-native';

/** A browser moves its page by itself. */
export const FormScroll = (props: ScrollViewProps) => <ScrollView {...props} />;
