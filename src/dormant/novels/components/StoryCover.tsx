/*
 * Lays out a full screen with a square picture of the chatbot, words below it and a fixed footer.
 * Picture and words scroll together, while the header floats above them and the footer stays below
 * the scroll view. The parent supplies the words, the footer and the header's two side elements.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useChatbotById } from '@/api/chatbots/queries';
import { getChatbotImageUrl } from '@/entities/character/getChatbotImageUrl';
import type { OptionalElement } from '@/ui/controls/OptionalElement';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useAppWidth } from '@/ui/layout/useAppWidth';
import { useLightStatusSigns } from '@/ui/layout/useLightStatusSigns';
import { Palette } from '@/ui/theme/palette';

type StoryCoverProps = {
  /** The character in the picture. */
  chatbotId: string;
  leftComponent?: OptionalElement;
  rightComponent?: OptionalElement;
  /** Shown below the picture, on the right. */
  words: ReactNode;
  /** Shown at the bottom. It stays visible, even if the text is long. */
  children: ReactNode;
};

/** The first or the last page of a story. */
export function StoryCover({
  chatbotId,
  leftComponent,
  rightComponent,
  words,
  children,
}: StoryCoverProps) {
  // Keeps the header clear of the status bar and the footer clear of the bottom edge. A bottom
  // inset of 34 gives the footer a padding of 54.
  const { top, bottom } = useSafeAreaInsets();
  useLightStatusSigns();
  // Side of the square picture and also the top of the gradient, so on a width of 390 the gradient
  // begins at 390, where the unscrolled picture ends.
  const width = useAppWidth();
  // The picture's size does not depend on this, so the words do not jump when the chatbot arrives.
  const { data: chatbot } = useChatbotById({ chatbotId });
  return (
    <View role="main" style={styles.screen}>
      <LinearGradient
        colors={['#36324D', Palette.base._100]}
        // The gradient runs almost from top to bottom.
        start={{ x: 0.4, y: 0 }}
        end={{ x: 0.6, y: 1 }}
        style={[StyleSheet.absoluteFill, { top: width }]}
      />
      <View style={[styles.header, { top }]}>
        <ScreenHeader leftComponent={leftComponent} rightComponent={rightComponent} />
      </View>
      <ScrollView>
        <RemoteImage uri={getChatbotImageUrl(chatbot)} style={{ width, height: width }} />
        <View style={styles.words}>{words}</View>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + 20 }]}>{children}</View>
    </View>
  );
}

/**
 * The header lies over the picture, and box-none lets touches beside its buttons through to the
 * scroll view.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.base._100 },
  header: { position: 'absolute', zIndex: 1, right: 0, left: 0, pointerEvents: 'box-none' },
  words: { alignItems: 'flex-end', gap: 8, padding: 20 },
  footer: { alignItems: 'center', gap: 12, paddingHorizontal: 20 },
});
