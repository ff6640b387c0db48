import {
  type ColorValue,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { type AppearanceProps, useAppearance } from '@/ui/theme/useAppearance';

import { ModalWindow, type ModalWindowProps } from './ModalWindow';

interface ModalCardProps extends ModalWindowProps, AppearanceProps {
  width?: ViewStyle['width'];
  backdropColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** The card of every centred dialog. What does not fit on the screen scrolls. */
export function ModalCard({
  width = '80%',
  backdropColor,
  style,
  children,
  inheritThreadTheme,
  threadType,
  ...window
}: ModalCardProps) {
  const { tokens } = useAppearance({ inheritThreadTheme, threadType });
  return (
    <ModalWindow
      placement="center"
      backdropColor={backdropColor ?? tokens['base-status-dimmed']}
      {...window}
    >
      <View style={[styles.card, { width, backgroundColor: tokens['base-grayscale-background'] }]}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, style]}
        >
          {children}
        </ScrollView>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: '92%', maxHeight: '90%', borderRadius: 20, overflow: 'hidden' },
  content: { gap: 24, padding: 20 },
});
