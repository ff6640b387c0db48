/*
 * Fills its space with a centred title and description saying that the recommendations are
 * finished, and puts whatever the parent passes as children, such as a button, below them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

/** Shown after the last first scene. It has a button for new ones. */
export function FeedEnd({ children }: { children: ReactNode }) {
  const { translations } = useTranslations();
  return (
    <View style={styles.page}>
      <ThemedText variant="h20" color={Palette.base._0} style={styles.text}>
        {translations['app.recommendation.finished.title']}
      </ThemedText>
      <ThemedText variant="p14" color={Palette.base._0} style={styles.text}>
        {translations['app.recommendation.finished.description']}
      </ThemedText>
      {children}
    </View>
  );
}

/**
 * The colours are fixed and not taken from the appearance tokens, so the page does not change with
 * the theme. The wide side padding keeps the centred lines short.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: 60,
    backgroundColor: '#000000',
  },
  text: { textAlign: 'center' },
});
