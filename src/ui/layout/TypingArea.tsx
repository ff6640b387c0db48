import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSoftInputMode } from '@/platform/useSoftInputMode';

import { KeyboardAvoidingArea } from './KeyboardAvoidingArea';

/** The rest of a screen that ends with a text field: the keyboard moves the field up. */
export function TypingArea({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  useSoftInputMode();
  return (
    // The keyboard covers the space that is kept free of the system's own bar.
    <KeyboardAvoidingArea behavior="padding" keyboardVerticalOffset={-bottom} style={styles.area}>
      {children}
      <View style={{ height: bottom }} />
    </KeyboardAvoidingArea>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
