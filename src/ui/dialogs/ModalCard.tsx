import type { ReactNode } from 'react';
import {
  type ColorValue,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type AppearanceProps, useAppearance } from '@/ui/theme/useAppearance';

import { ModalWindow, type ModalWindowProps } from './ModalWindow';

type ModalCardProps = {
  /** "flex-start" leaves the lower part of the screen in view. */
  placement?: 'center' | 'flex-start';
  width?: ViewStyle['width'];
  backdropColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  /** Stays in view below what scrolls. */
  footer?: ReactNode;
} & ModalWindowProps &
  AppearanceProps;

const BELOW_HEADER = 70;

/** The card of every centred dialog. What does not fit on the screen scrolls. */
export function ModalCard({
  placement = 'center',
  width = '80%',
  backdropColor,
  style,
  footer,
  children,
  inheritThreadTheme,
  threadType,
  ...window
}: ModalCardProps) {
  const { tokens } = useAppearance({ inheritThreadTheme, threadType });
  const { top } = useSafeAreaInsets();
  return (
    <ModalWindow
      placement={placement}
      backdropColor={backdropColor ?? tokens['base-status-dimmed']}
      {...window}
    >
      <View
        style={[
          styles.card,
          { width, backgroundColor: tokens['base-grayscale-background'] },
          placement === 'flex-start' && { marginTop: top + BELOW_HEADER },
        ]}
      >
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, style]}
        >
          {children}
        </ScrollView>
        {footer && <View style={styles.footer}>{footer}</View>}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: '92%', maxHeight: '90%', borderRadius: 20, overflow: 'hidden' },
  content: { gap: 24, padding: 20 },
  footer: { paddingHorizontal: 20, paddingBottom: 20 },
});
