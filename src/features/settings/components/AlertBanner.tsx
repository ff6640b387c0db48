import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/ui/controls/Touchable';
import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import type { ColorToken } from '@/ui/theme/colorTokens';
import { useAppearance } from '@/ui/theme/useAppearance';

type AlertBannerVariant = 'default' | 'variant2';

type AlertBannerProps = {
  title?: string;
  description?: string;
  bold?: boolean;
  variant?: AlertBannerVariant;
  iconName?: IconName;
  iconColor?: string;
  iconSize?: number;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  inheritThreadTheme?: boolean;
};

const looks: Record<AlertBannerVariant, { background: ColorToken; text: ColorToken }> = {
  default: { background: 'base-status-alert', text: 'text-grayscale-secondary' },
  variant2: { background: 'base-grayscale-light', text: 'text-grayscale-primary' },
};

export function AlertBanner({
  title,
  description,
  bold = false,
  variant = 'default',
  iconName,
  iconColor,
  iconSize = 16,
  onPress,
  style,
  inheritThreadTheme,
}: AlertBannerProps) {
  const { tokens } = useAppearance({ inheritThreadTheme });
  const { background, text } = looks[variant];
  return (
    <Touchable
      onPress={onPress}
      style={[styles.box, { backgroundColor: tokens[background] }, style]}
    >
      <View style={styles.texts}>
        {title ? (
          <ThemedText variant={bold ? 'h14' : 'p14'} color={tokens[text]}>
            {title}
          </ThemedText>
        ) : null}
        {description ? (
          <ThemedText variant="p12" color={tokens[text]}>
            {description}
          </ThemedText>
        ) : null}
      </View>
      {iconName && (
        <SvgIcon
          name={iconName}
          color={iconColor}
          size={iconSize}
          inheritThreadTheme={inheritThreadTheme}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 20,
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderRadius: 10,
  },
  texts: { flexShrink: 1, gap: 4 },
});
