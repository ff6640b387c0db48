import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/controls/Touchable';
import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

type CallActionButtonProps = {
  icon: IconName;
  text: string;
  onPress: () => unknown;
  backgroundColor: string;
  iconColor?: string;
};

export function CallActionButton({
  icon,
  text,
  onPress,
  backgroundColor,
  iconColor = Palette.base._0,
}: CallActionButtonProps) {
  return (
    <Touchable onPress={onPress} style={styles.button}>
      <View style={[styles.disc, { backgroundColor }]}>
        <SvgIcon name={icon} size={32} color={iconColor} />
      </View>
      <ThemedText variant="p16" color={Palette.base._0} style={styles.text}>
        {text}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 5, maxWidth: 140 },
  disc: { alignItems: 'center', justifyContent: 'center', width: 76, height: 76, borderRadius: 38 },
  text: { textAlign: 'center' },
});
