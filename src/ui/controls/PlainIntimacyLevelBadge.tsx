import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { TextKey } from '@/i18n/texts';
import { useTranslations } from '@/i18n/useTranslations';
import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { type AppearanceProps, useAppearance } from '@/ui/theme/useAppearance';
import { Touchable } from './Touchable';

type PlainIntimacyLevelBadgeProps = {
  intimacyLevel: number;
  onPress?: () => unknown;
  size?: 10 | 12 | 13 | 14;
  style?: StyleProp<ViewStyle>;
} & AppearanceProps;

const levels: Readonly<Record<number, { icon: IconName; name: TextKey } | undefined>> = {
  1: { icon: 'intimacy1', name: 'readable_intimacy_1' },
  2: { icon: 'intimacy2', name: 'readable_intimacy_2' },
  3: { icon: 'intimacy3', name: 'readable_intimacy_3' },
  4: { icon: 'intimacy4', name: 'readable_intimacy_4' },
  5: { icon: 'intimacy5', name: 'readable_intimacy_5' },
};

/** How close a person and a character are, as a small pill. */
export function PlainIntimacyLevelBadge({
  intimacyLevel,
  onPress,
  size = 12,
  style,
  ...appearance
}: PlainIntimacyLevelBadgeProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance(appearance);
  const level = levels[intimacyLevel];
  if (!level) return null;
  return (
    <Touchable
      onPress={onPress}
      style={[styles.pill, { backgroundColor: tokens['base-grayscale-light'] }, style]}
    >
      <SvgIcon name={level.icon} size={size} />
      <ThemedText variant={`Hd${size}`} {...appearance}>
        {translations[level.name]}
      </ThemedText>
      {onPress && <SvgIcon name="chevron-right" size={size} {...appearance} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 20,
  },
});
