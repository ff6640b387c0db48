import { StyleSheet } from 'react-native';

import { ThemedText, type ThemedTextProps } from './ThemedText';

/** Only screen readers find it. */
export const UnseenText = (text: Omit<ThemedTextProps, 'style'>) => (
  <ThemedText {...text} numberOfLines={1} style={styles.unseen} />
);

const styles = StyleSheet.create({
  // TalkBack passes over what has no opacity or hardly any size.
  unseen: { position: 'absolute', top: 0, left: 0, color: 'transparent', pointerEvents: 'none' },
});
