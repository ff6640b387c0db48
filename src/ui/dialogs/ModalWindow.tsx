import { createContext, type ReactNode, type RefObject, use, useId } from 'react';
import {
  Animated,
  type ColorValue,
  Keyboard,
  Modal,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';

import { PHONE_WIDTH } from '@/ui/layout/phoneWidth';
import { ThemedText, type ThemedTextProps } from '@/ui/text/ThemedText';
import { ToastHost } from '@/ui/toasts/ToastHost';

import { KeyboardAvoidingArea } from './KeyboardAvoidingArea';

const TitleIdContext = createContext<string | undefined>(undefined);

/** The title of a dialog or sheet, which is also its name for screen readers. */
export function ModalTitle(props: ThemedTextProps) {
  return <ThemedText role="heading" id={use(TitleIdContext)} {...props} />;
}

export interface ModalWindowProps {
  /** The name for screen readers where no `ModalTitle` is drawn. */
  label?: string;
  /** The back key, and Escape. */
  onRequestClose: () => void;
  /** A tap beside the content. Without it, such a tap only closes the keyboard. */
  onBackdropPress?: () => void;
  /** Takes the focus at the start, in place of the first control. */
  firstFocus?: RefObject<{ focus: () => void } | null>;
  children: ReactNode;
}

interface Look {
  placement: 'center' | 'flex-end';
  backdropColor: ColorValue;
  backdropOpacity?: Animated.AnimatedInterpolation<number>;
}

/** The window beneath every dialog, sheet and menu. Mounted only while it is open. */
export function ModalWindow({
  label,
  onRequestClose,
  onBackdropPress = Keyboard.dismiss,
  firstFocus,
  placement,
  backdropColor,
  backdropOpacity,
  children,
}: ModalWindowProps & Look) {
  const titleId = useId();
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      aria-labelledby={label ? undefined : titleId}
      onRequestClose={onRequestClose}
      // A field that focuses itself earlier keeps the browser from giving the focus back at the end.
      onShow={() => firstFocus?.current?.focus()}
    >
      <KeyboardAvoidingArea
        behavior="padding"
        style={[styles.column, { justifyContent: placement }]}
      >
        <TitleIdContext value={titleId}>{children}</TitleIdContext>
      </KeyboardAvoidingArea>
      {/* Behind the content, but after it: the first control in order gets the focus. */}
      <Animated.View
        style={[styles.backdrop, { backgroundColor: backdropColor, opacity: backdropOpacity }]}
      >
        <Pressable aria-hidden tabIndex={-1} style={styles.fill} onPress={onBackdropPress} />
      </Animated.View>
      <View style={styles.toasts}>
        <ToastHost />
      </View>
    </Modal>
  );
}

const column = {
  width: '100%',
  maxWidth: PHONE_WIDTH,
  alignSelf: 'center',
  pointerEvents: 'box-none',
} as const;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { ...column, flex: 1, zIndex: 1, alignItems: 'center' },
  backdrop: StyleSheet.absoluteFill,
  toasts: { ...column, position: 'absolute', top: 0, bottom: 0, zIndex: 2 },
});
