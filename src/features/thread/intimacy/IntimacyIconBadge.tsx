import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { IntimacyLevel } from '@/ui/controls/intimacyLevels';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useAppearance } from '@/ui/theme/useAppearance';

const SIZE = 60;
const reached = ['rgba(215, 199, 255, 0.4)', 'rgba(255, 178, 220, 0.4)'] as const;

type IntimacyIconBadgeProps = {
  intimacyLevel: IntimacyLevel;
  isFulfilled: boolean;
};

export function IntimacyIconBadge({ intimacyLevel, isFulfilled }: IntimacyIconBadgeProps) {
  const { tokens } = useAppearance();
  const icon = <SvgIcon name={`potion-intimacy${intimacyLevel}`} size={31} />;
  if (!isFulfilled) {
    const backgroundColor = tokens['base-grayscale-light'];
    return <View style={[styles.badge, { backgroundColor }]}>{icon}</View>;
  }
  return (
    <LinearGradient colors={reached} start={{ x: 0, y: 0 }} style={styles.badge}>
      {icon}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
  },
});
