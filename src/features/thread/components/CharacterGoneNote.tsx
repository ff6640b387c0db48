import { StyleSheet } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

/** Replaces the text field when the character was deleted. */
export function CharacterGoneNote() {
  const { screen } = useThreadAppTheme();
  const { translations } = useTranslations();
  return (
    <ThemedText
      role="status"
      variant="p14"
      color={screen.text._10}
      style={[styles.note, { backgroundColor: screen.background._30 }]}
    >
      {translations['ui.thread.character_gone']}
    </ThemedText>
  );
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: 20, paddingVertical: 18, textAlign: 'center' },
});
