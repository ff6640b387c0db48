import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { ThemedText } from '@/ui/text/ThemedText';
import { type AppearanceProps, useAppearance } from '@/ui/theme/useAppearance';
import {
  chipSizes,
  type ChipSize,
  type ChipStatus,
  ChipStyleMap,
  type ChipType,
  onOffStyles,
} from './chipStyles';
import type { OptionalElement } from './OptionalElement';
import { Touchable, type TouchableProps } from './Touchable';

export type ChipProps = {
  label?: string;
  status?: ChipStatus;
  size?: ChipSize;
  /** Together with `onOff`, this replaces the colours of the status. */
  type?: ChipType;
  /**
   * With this, a chip that can be pressed is a checkbox. If only one of several chips can be
   * chosen, set the role "radio" and put them into a `ChoiceGroup`. If a chip only looks like a
   * choice, set the role "button".
   */
  onOff?: 'on' | 'off';
  bold?: boolean;
  /** If this is missing, the chip is only a label, and nobody can press it. */
  disabled?: boolean;
  leftComponent?: OptionalElement;
  rightComponent?: OptionalElement;
  /**
   * The padding depends on the size, and can't be changed here. If the chip has elements at its sides,
   * set `flexDirection: 'row'`.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
} & AppearanceProps &
  Pick<TouchableProps, 'onPress' | 'onLayout' | 'aria-label' | 'role' | 'testID'>;

export function Chip({
  label,
  status = 'primary',
  size = 'small',
  type,
  onOff,
  bold = false,
  disabled,
  onPress,
  role = disabled !== undefined && onOff ? 'checkbox' : undefined,
  leftComponent,
  rightComponent,
  style,
  textStyle,
  inheritThreadTheme,
  threadType,
  ...touchable
}: ChipProps) {
  const { tokens } = useAppearance({ inheritThreadTheme, threadType });
  const statusLook = ChipStyleMap(tokens)[status];
  const onOffLook = type && onOff && onOffStyles(tokens)[type][onOff];
  const isControl = disabled !== undefined;

  return (
    <Touchable
      {...touchable}
      role={role}
      {...((role === 'checkbox' || role === 'radio') && { 'aria-checked': onOff === 'on' })}
      onPress={isControl ? onPress : undefined}
      disabled={disabled}
      reach={5}
      style={[styles.base, statusLook.container, style, chipSizes[size], onOffLook?.container]}
    >
      {leftComponent}
      {label !== undefined && (
        <ThemedText
          variant={bold ? 'h12' : 'p12'}
          style={[statusLook.text, textStyle, onOffLook?.text]}
        >
          {label}
        </ThemedText>
      )}
      {rightComponent}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  base: {
    alignItems: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: 'transparent',
  },
});
