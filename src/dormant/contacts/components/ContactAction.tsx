/*
 * Draws a round icon with a label below it as a single button. It keeps no state, and the caller
 * supplies the icon, the text and what a press does.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/controls/Touchable';
import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type ContactActionProps = {
  icon: IconName;
  iconSize?: number;
  label: string;
  /**
   * The result may be anything, so an async function fits without a wrapper.
   */
  onPress: () => unknown;
};

export function ContactAction({ icon, iconSize = 18, label, onPress }: ContactActionProps) {
  const { tokens } = useAppearance();
  return (
    <Touchable onPress={onPress} style={styles.column}>
      <View style={[styles.disc, { backgroundColor: tokens['base-primary-light'] }]}>
        <SvgIcon name={icon} size={iconSize} color={tokens['base-primary-strong']} />
      </View>
      <ThemedText variant="Cp12" color={tokens['text-grayscale-secondary']} style={styles.label}>
        {label}
      </ThemedText>
    </Touchable>
  );
}

/**
 * A radius of 20 is half of the 40 by 40 disc, which makes it a circle. Columns are at least 56
 * wide, so short labels don't pull neighbouring icons together.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', flexShrink: 1, minWidth: 56, gap: 6 },
  disc: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 20 },
  label: { textAlign: 'center' },
});
