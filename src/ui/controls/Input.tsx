import {
  type ReactElement,
  type Ref,
  type RefObject,
  use,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Typography } from '@/ui/text/typography';
import { useScriptFont } from '@/ui/text/useScriptFont';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { type AppearanceProps, useAppearance } from '@/ui/theme/useAppearance';
import { FieldBox } from './FieldBox';
import {
  composeInputContainerStyle,
  type InputSize,
  type InputStatus,
  type InputVariant,
} from './inputStyles';
import type { OptionalElement } from './OptionalElement';
import { startTyping } from './startTyping';
import { TypingContext } from './typing';

type Accessory = OptionalElement | ((state: { focused: boolean }) => OptionalElement);

export type InputProps = {
  ref?: Ref<TextInputInstance | null>;
  size?: InputSize;
  variant?: InputVariant;
  status?: InputStatus;
  /** Tells screen readers that the text is wrong. The status "danger" does the same. */
  isWrong?: boolean;
  /**
   * Says what is wrong with the text. It is shown below the field, and screen readers read it after
   * the name.
   */
  complaint?: string;
  disabled?: boolean;
  /** The field to which the Enter key leads. Only for a field with one line. */
  next?: RefObject<TextInputInstance | null>;
  accessoryLeft?: Accessory;
  accessoryRight?: Accessory;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
} & Omit<TextInputProps, 'style'> &
  AppearanceProps;

const renderFalsyComponent = (accessory: Accessory, focused: boolean): ReactElement | null =>
  (typeof accessory === 'function' ? accessory({ focused }) : accessory) || null;

/** Browsers take the end of the text if it is shorter. */
const AT_END = { start: 1_000_000, end: 1_000_000 };

/** A text field. For screen readers, its name is its `aria-label`, or else its placeholder. */
export function Input({
  ref,
  size = 'regular',
  variant = 'rectangle',
  status = 'basic',
  isWrong = status === 'danger',
  complaint,
  disabled = false,
  next,
  accessoryLeft,
  accessoryRight,
  containerStyle,
  style,
  onChangeText,
  onFocus,
  onBlur,
  inheritThreadTheme,
  threadType,
  ...textInput
}: InputProps) {
  const scriptFont = useScriptFont();
  const { tokens } = useAppearance({ inheritThreadTheme, threadType });
  const noteLetter = use(TypingContext);
  const { translations } = useTranslations();
  const [focused, setFocused] = useState(false);
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(ref, () => field.current);

  const left = renderFalsyComponent(accessoryLeft, focused);
  const right = renderFalsyComponent(accessoryRight, focused);
  const box = composeInputContainerStyle(tokens, { status, size, variant, focused, disabled });
  const placeholderColor = disabled
    ? hexToRGBA(Palette.base._50, 0.5)
    : tokens['text-grayscale-placeholder'];

  const leadingToNext: TextInputProps = {
    returnKeyType: 'next',
    // Otherwise, the keyboard would close and open again.
    submitBehavior: 'submit',
    // At once, or the next letter would still be written here.
    onSubmitEditing: () => next?.current && startTyping(next.current),
  };

  // Phones have no `aria-invalid`.
  const faultOf = () => {
    const name = textInput['aria-label'] ?? textInput.placeholder;
    return Platform.OS === 'web'
      ? { 'aria-invalid': true }
      : { 'aria-label': `${name}, ${complaint || translations['ui.field.wrong']}` };
  };

  return (
    <FieldBox field={field} disabled={disabled} style={[styles.box, box, containerStyle]}>
      {left && <View style={styles.left}>{left}</View>}
      <TextInput
        editable={!disabled}
        placeholderTextColor={placeholderColor}
        // Otherwise, people who start a search by key would lose the focus in browsers.
        {...(Platform.OS === 'web' && { blurOnSubmit: false })}
        // Phones put the cursor there by themselves, browsers before the first letter.
        {...(Platform.OS === 'web' && textInput.autoFocus && { selection: AT_END })}
        {...(next && leadingToNext)}
        {...textInput}
        {...(isWrong && faultOf())}
        ref={field}
        style={[
          styles.text,
          scriptFont(textInput.value || textInput.placeholder),
          { color: tokens['text-grayscale-primary'] },
          style,
        ]}
        onChangeText={(text) => {
          noteLetter();
          onChangeText?.(text);
        }}
        onFocus={(event) => {
          onFocus?.(event);
          setFocused(true);
        }}
        onBlur={(event) => {
          onBlur?.(event);
          setFocused(false);
        }}
      />
      {right && <View style={styles.right}>{right}</View>}
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden', paddingHorizontal: 20 },
  text: {
    ...Typography.p14,
    flex: 1,
    // In browsers, text fields have a fixed width, so a narrow box would scroll sideways.
    minWidth: 0,
    margin: 0,
    padding: 0,
    // The box shows the focus, so the field needs no outline. Browsers ignore the width of an
    // outline without a style.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  left: { marginRight: 10 },
  right: { marginLeft: 10 },
});
