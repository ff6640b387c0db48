import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardProvider } from 'react-native-keyboard-controller';

import { PHONE_WIDTH } from '@/ui/layout/phoneWidth';

/** The app has the whole screen of a phone, and on one that unfolds a column in its middle. */
export function PhoneFrame({ children }: { children: ReactNode }) {
  return (
    <KeyboardProvider>
      <View style={styles.phone}>{children}</View>
    </KeyboardProvider>
  );
}

const styles = StyleSheet.create({
  phone: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: PHONE_WIDTH,
    overflow: 'hidden',
  },
});
