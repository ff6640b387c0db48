import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, type ButtonProps } from '@/ui/controls/Button';

/** The main button of a screen, below all that scrolls and clear of the phone's own bar. */
export function BottomButton(button: Omit<ButtonProps, 'style'>) {
  const { bottom } = useSafeAreaInsets();
  return <Button {...button} style={[styles.button, { marginBottom: bottom + 20 }]} />;
}

const styles = StyleSheet.create({ button: { marginTop: 12, marginHorizontal: 20 } });
