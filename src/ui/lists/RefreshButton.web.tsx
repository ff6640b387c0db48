import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';

interface RefreshButtonProps {
  onPress: () => unknown;
}

/** A browser's list cannot be pulled down. The button shows itself to those who reach it by key. */
export function RefreshButton({ onPress }: RefreshButtonProps) {
  const { translations } = useTranslations();
  const [isFocused, setFocused] = useState(false);
  return (
    <Touchable
      aria-label={translations['ui.refresh']}
      onPress={onPress}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={[styles.place, !isFocused && styles.unseen]}
    >
      <Button size="M">{translations['ui.refresh']}</Button>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 8, alignSelf: 'center', zIndex: 1 },
  unseen: { width: 1, height: 1, overflow: 'hidden' },
});
