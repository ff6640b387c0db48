import { StyleSheet } from 'react-native';

import { ThemedText, type ThemedTextProps } from './ThemedText';

/** The name of a screen or dialog that shows none. Only screen readers find it. */
export const UnseenHeading = (text: Omit<ThemedTextProps, 'role' | 'style'>) => (
  <ThemedText {...text} role="heading" numberOfLines={1} style={styles.unseen} />
);

const styles = StyleSheet.create({
  // TalkBack passes over what has no opacity or hardly any size.
  unseen: { position: 'absolute', top: 0, left: 0, color: 'transparent', pointerEvents: 'none' },
});
