import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import {
  Animated,
  type ColorValue,
  Keyboard,
  Modal,
  Platform,
  Pressable,
  StyleSheet,
  type TextInputInstance,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { after } from '@/platform/after';
import { onBackPress } from '@/platform/backPress';
import { useHasPassed } from '@/platform/useHasPassed';
import { Input, type InputProps } from '@/ui/controls/Input';
import { KeyboardAvoidingArea } from '@/ui/layout/KeyboardAvoidingArea';
import { PHONE_WIDTH } from '@/ui/layout/phoneWidth';
import { LONGEST_DOUBLE_TAP, noteTap, useSecondTapShield } from '@/ui/taps/doubleTap';
import { SecondTapShield } from '@/ui/taps/SecondTapShield';
import { ThemedText, type ThemedTextProps } from '@/ui/text/ThemedText';
import { UnseenHeading } from '@/ui/text/UnseenHeading';
import { ToastHost } from '@/ui/toasts/ToastHost';

import { focusAt } from './focusAt';
import { ShowingContext } from './ShowingContext';

type ModalParts = {
  titleId: string;
  firstInput: RefObject<Pick<TextInputInstance, 'focus'> | null>;
};

const ModalPartsContext = createContext<ModalParts | null>(null);

type ModalTitleProps = {
  /** Only screen readers read the title. */
  isUnseen?: boolean;
} & ThemedTextProps;

/** The title of a dialog or sheet. For screen readers, it is also the name of the dialog. */
export function ModalTitle({ isUnseen = false, style, ...text }: ModalTitleProps) {
  const id = use(ModalPartsContext)?.titleId;
  if (isUnseen) return <UnseenHeading id={id} {...text} />;
  return <ThemedText role="heading" id={id} {...text} style={style} />;
}

/**
 * The field that gets the focus when its dialog opens. `autoFocus` does not work here: browsers
 * would move the focus back to this field when the dialog closes, and Android often doesn't open
 * the keyboard.
 *
 * If the text is longer than the field, the dialog opens at its first line, otherwise at its end.
 */
export function FirstInput({
  value = '',
  style,
  ...input
}: Omit<InputProps, 'ref' | 'selection' | 'onContentSizeChange'>) {
  const field = useRef<TextInputInstance>(null);
  const textHeight = useRef(0);
  useImperativeHandle(use(ModalPartsContext)?.firstInput, () => ({
    focus() {
      const { maxHeight } = StyleSheet.flatten(style) ?? {};
      const isLong = typeof maxHeight === 'number' && textHeight.current > maxHeight;
      if (field.current) focusAt(field.current, isLong ? 0 : value.length);
    },
  }));
  return (
    <Input
      {...input}
      ref={field}
      value={value}
      style={style}
      onContentSizeChange={({ nativeEvent }) => {
        textHeight.current = nativeEvent.contentSize.height;
      }}
    />
  );
}

export type ModalWindowProps = {
  /** The name for screen readers, if the content has no `ModalTitle`. */
  label?: string;
  /** Called by the back key, and by Escape in browsers. */
  onRequestClose: () => void;
  /** Called by a tap beside the content. If this is missing, such a tap only closes the keyboard. */
  onBackdropPress?: () => void;
  children: ReactNode;
};

type Look = {
  placement: 'flex-start' | 'center' | 'flex-end';
  backdropColor: ColorValue;
  backdropOpacity?: Animated.Value;
  /**
   * The choices appear where the finger has just tapped. A second tap there must not choose
   * anything.
   */
  opensUnderFinger?: boolean;
};

/** In browsers, a new dialog gets the focus at once. The next key would press something in it. */
const withoutKeys = {
  onKeyDownCapture(event: Pick<Event, 'preventDefault' | 'stopPropagation'>) {
    event.preventDefault();
    event.stopPropagation();
  },
};

/**
 * Android shows a window before the window has the focus. Until then, it opens no keyboard. In
 * milliseconds.
 */
const WINDOW_FOCUS = 100;

/** The base of every dialog, sheet and menu. Mount it only while it is open. */
export function ModalWindow({
  label,
  onRequestClose,
  onBackdropPress = Keyboard.dismiss,
  placement,
  backdropColor,
  backdropOpacity,
  opensUnderFinger = false,
  children,
}: ModalWindowProps & Look) {
  const titleId = useId();
  const { bottom } = useSafeAreaInsets();
  const firstInput = useRef<Pick<TextInputInstance, 'focus'>>(null);
  const showing = use(ShowingContext);
  const { isCovered = false, isUnasked = false } = showing ?? {};
  // The second tap of a double tap is meant for the button that opened the window. It must not
  // press anything in the window, which nobody has seen yet. If the window opened without a press,
  // all taps and keys of that moment were meant for something else.
  const isDoubleTapOver = useHasPassed(LONGEST_DOUBLE_TAP);
  const ignoresKeys = !isDoubleTapOver && isUnasked;
  const ignoresTaps = !isDoubleTapOver && (isUnasked || opensUnderFinger);

  // A window that belongs to a screen closes when another screen opens in front.
  const navigation = use(NavigationContext);
  const screen = showing ? undefined : navigation;
  const close = useEffectEvent(onRequestClose);
  useEffect(() => screen?.addListener('blur', () => close()), [screen]);

  const pressBack = ignoresKeys ? () => {} : onRequestClose;
  const answerBack = useEffectEvent(pressBack);
  // The window itself hears the back key only a moment after it has appeared. Until then, the screen
  // below would go back.
  useLayoutEffect(() => {
    if (isCovered) return undefined;
    return onBackPress(() => {
      answerBack();
      return true;
    });
  }, [isCovered]);

  useSecondTapShield();

  function focusFirstInput() {
    const focus = () => firstInput.current?.focus();
    if (Platform.OS === 'web') focus();
    else after(WINDOW_FOCUS, focus);
  }

  return (
    <Modal
      visible={!isCovered}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-labelledby={titleId}
      onRequestClose={pressBack}
      onShow={focusFirstInput}
    >
      <KeyboardAvoidingArea
        onStartShouldSetResponderCapture={noteTap}
        behavior="padding"
        // The keyboard covers the space that is kept free for the phone's own buttons.
        keyboardVerticalOffset={-bottom}
        {...(Platform.OS === 'web' && ignoresKeys && withoutKeys)}
        style={[styles.column, { justifyContent: placement }, ignoresTaps && styles.withoutTaps]}
      >
        <ModalPartsContext value={{ titleId, firstInput }}>
          {label && <ModalTitle isUnseen>{label}</ModalTitle>}
          {children}
        </ModalPartsContext>
      </KeyboardAvoidingArea>
      {/* This is after the content, so that a control of the content gets the focus first. */}
      <Animated.View
        onStartShouldSetResponderCapture={noteTap}
        style={[styles.backdrop, { backgroundColor: backdropColor, opacity: backdropOpacity }]}
      >
        <Pressable
          aria-hidden
          tabIndex={-1}
          style={styles.fill}
          onPress={isDoubleTapOver ? onBackdropPress : undefined}
        />
      </Animated.View>
      <SecondTapShield />
      <ToastHost />
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: {
    flex: 1,
    zIndex: 1,
    alignSelf: 'center',
    alignItems: 'center',
    width: '100%',
    maxWidth: PHONE_WIDTH,
    pointerEvents: 'box-none',
  },
  withoutTaps: { pointerEvents: 'none' },
  backdrop: StyleSheet.absoluteFill,
});
