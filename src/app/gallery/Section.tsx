import { StyleSheet, View } from 'react-native';

import type { GallerySection } from '@/ui/layout/GallerySection';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

export function Section({ title, isInRoom = false, render: Content }: GallerySection) {
  const { tokens, theme } = useAppearance();
  const backgroundColor = isInRoom
    ? theme.screen.background._10
    : tokens['base-grayscale-background'];
  return (
    <View role="region" aria-label={title}>
      <View style={[styles.title, { backgroundColor: tokens['base-grayscale-light'] }]}>
        <ThemedText role="heading" aria-level={2} variant="h14">
          {title}
        </ThemedText>
      </View>
      <View style={[styles.content, { backgroundColor }]}>
        <Content />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 20, paddingVertical: 8 },
  content: { gap: 20, padding: 20 },
});
