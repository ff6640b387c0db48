import { StyleSheet } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { KeyboardButton } from '@/ui/controls/KeyboardButton';

interface RefreshButtonProps {
  onPress: () => unknown;
}

/** A browser's list cannot be pulled down. */
export function RefreshButton({ onPress }: RefreshButtonProps) {
  const { translations } = useTranslations();
  return (
    <KeyboardButton
      name="refresh"
      label={translations['ui.refresh']}
      onPress={onPress}
      style={styles.place}
    />
  );
}

const styles = StyleSheet.create({ place: { top: 8, alignSelf: 'center', zIndex: 1 } });
