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
  /** Stays in view below what scrolls: the buttons. */
  footer?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
} & ModalWindowProps &
  AppearanceProps;

const BELOW_HEADER = 70;
const EDGE = 20;

/** The card of every centred dialog. What does not fit on the screen scrolls. */
export function ModalCard({
  placement = 'center',
  width = '80%',
  backdropColor,
  style,
  footer,
  footerStyle,
  children,
  inheritThreadTheme,
  threadType,
  ...window
}: ModalCardProps) {
  const { tokens } = useAppearance({ inheritThreadTheme, threadType });
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalWindow
      placement={placement}
      backdropColor={backdropColor ?? tokens['base-status-dimmed']}
      {...window}
    >
      <View
        style={[
          styles.card,
          {
            width,
            marginTop: top + (placement === 'flex-start' ? BELOW_HEADER : EDGE),
            marginBottom: bottom + EDGE,
            backgroundColor: tokens['base-grayscale-background'],
          },
        ]}
      >
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, footer ? styles.aboveFooter : undefined, style]}
        >
          {children}
        </ScrollView>
        {footer && <View style={[styles.footer, footerStyle]}>{footer}</View>}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  card: { flexShrink: 1, maxWidth: '92%', borderRadius: 20, overflow: 'hidden' },
  content: { gap: 24, padding: 20 },
  aboveFooter: { paddingBottom: 12 },
  // What scrolls ends above the buttons, so that a line that is cut off shows that there is more.
  footer: { padding: 20, paddingTop: 12 },
});
