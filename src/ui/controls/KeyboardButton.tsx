import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { backgroundColor } from '@/ui/theme/styleBy';
import { useAppearance } from '@/ui/theme/useAppearance';
import { Touchable, type TouchableProps } from './Touchable';

interface KeyboardButtonProps {
  name: IconName;
  label: string;
  onPress: TouchableProps['onPress'];
  /** Where it lies over its parent. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Does for keyboards and screen readers what fingers do with a gesture. It shows while it has the
 * focus; pointers reach what lies below it.
 */
export function KeyboardButton({ name, label, onPress, style }: KeyboardButtonProps) {
  const { tokens } = useAppearance();
  const [isFocused, setFocused] = useState(false);
  return (
    <Touchable
      aria-label={label}
      onPress={onPress}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={[
        styles.button,
        backgroundColor(tokens['base-grayscale-background']),
        !isFocused && styles.hidden,
        style,
      ]}
    >
      {isFocused && <SvgIcon name={name} size={18} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    pointerEvents: 'none',
  },
  hidden: { opacity: 0 },
});
