import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KeyboardProvider } from 'react-native-keyboard-controller';

/** On a phone the app has the whole screen. */
export function PhoneFrame({ children }: { children: ReactNode }) {
  return (
    <KeyboardProvider>
      <View style={{ flex: 1 }}>{children}</View>
    </KeyboardProvider>
  );
}
