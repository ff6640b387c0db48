import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  View,
  type ViewStyle,
} from 'react-native';

import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { FieldBox } from './FieldBox';
import { Input, type InputProps } from './Input';
import { disabledLook } from './inputStyles';
import type { OptionalElement } from './OptionalElement';

export type LabeledInputProps = {
  ref?: Ref<TextInputInstance | null>;
  label?: string;
  labelLeftComponent?: OptionalElement;
  /** Shown after the label, such as "(optional)". */
  optionalLabel?: string;
  /** Marks the label with a red star. */
  isRequired?: boolean;
  labelRightComponent?: OptionalElement;
  labelDescription?: string;
  bottomComponent?: OptionalElement;
  status?: 'default' | 'danger';
  /**
   * Says what is wrong with the text, for screen readers. Other people read it in
   * `bottomComponent`.
   */
  complaint?: string;
  disabled?: boolean;
  onFocus?: () => void;
  /** Does not highlight the frame while the field has the focus. */
  preventFocusStyle?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inheritThreadTheme?: boolean;
} & Pick<
  InputProps,
  | 'placeholder'
  | 'value'
  | 'onChangeText'
  | 'onBlur'
  | 'multiline'
  | 'numberOfLines'
  | 'maxLength'
  | 'keyboardType'
  | 'autoFocus'
  | 'autoCapitalize'
  | 'next'
>;

/** A row of a form: a box with the label, the field, and everything that belongs below it. */
export function LabeledInput({
  ref,
  label,
  optionalLabel,
  isRequired = false,
  labelLeftComponent,
  labelRightComponent,
  labelDescription,
  bottomComponent,
  status = 'default',
  disabled = false,
  multiline = false,
  onFocus,
  onBlur,
  preventFocusStyle = false,
  containerStyle,
  inputContainerStyle,
  inheritThreadTheme,
  ...input
}: LabeledInputProps) {
  const { tokens } = useAppearance({ inheritThreadTheme });
  const [focused, setFocused] = useState(false);
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(ref, () => field.current);

  const restingColor = tokens[focused ? 'base-grayscale-icon' : 'base-grayscale-semiLight'];
  const borderColor = status === 'danger' ? tokens['base-status-error'] : restingColor;

  return (
    <FieldBox
      field={field}
      disabled={disabled}
      style={[styles.box, { borderColor }, disabled && disabledLook(tokens), containerStyle]}
    >
      <View style={styles.labelLine}>
        {labelLeftComponent}
        <View style={styles.labels}>
          {label ? (
            <ThemedText variant="h14" color={tokens['text-grayscale-secondary']}>
              {label}
            </ThemedText>
          ) : null}
          {optionalLabel ? (
            <ThemedText variant="p14" color={tokens['text-grayscale-tertiary']}>
              {optionalLabel}
            </ThemedText>
          ) : null}
          {isRequired && (
            <ThemedText variant="h14" color={tokens['text-status-error']}>
              *
            </ThemedText>
          )}
        </View>
        {labelRightComponent}
      </View>
      {labelDescription ? (
        <ThemedText variant="p12" color={tokens['text-grayscale-secondary']}>
          {labelDescription}
        </ThemedText>
      ) : null}
      <Input
        {...input}
        ref={field}
        isWrong={status === 'danger'}
        aria-label={label}
        status="unstyled"
        size="unstyled"
        disabled={disabled}
        multiline={multiline}
        inheritThreadTheme={inheritThreadTheme}
        style={multiline ? styles.lines : styles.line}
        containerStyle={[styles.input, multiline && styles.tall, inputContainerStyle]}
        onFocus={() => {
          onFocus?.();
          setFocused(!preventFocusStyle);
        }}
        onBlur={(event) => {
          onBlur?.(event);
          setFocused(false);
        }}
      />
      {bottomComponent}
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    overflow: 'hidden',
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 10,
  },
  labelLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', flex: 1, gap: 2 },
  input: { flexGrow: 1, alignItems: 'flex-start', paddingHorizontal: 0, borderRadius: 4 },
  line: { textAlignVertical: 'center' },
  // The field fills the height of the box. If the box has no fixed height, the field grows with its
  // text.
  tall: { flexShrink: 1, alignItems: 'stretch' },
  lines: { textAlignVertical: 'top' },
});
