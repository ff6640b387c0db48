import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/ui/layout/BackButton';
import { ThemedText } from '@/ui/text/ThemedText';

/** For the left of a header: the way back, and the title right beside it. */
export const LeftTitle = ({ children }: { children: string }) => (
  <View style={styles.title}>
    <BackButton />
    <ThemedText role="heading" variant="h20">
      {children}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
