import type { ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

type BottomInsetProps = {
  /** What lies around keeps clear of the phone's own buttons, so nothing inside has to. */
  isTaken: boolean;
  children: ReactNode;
};

/** Tells what is inside how far it has to stay away from the lower edge. */
export function BottomInset({ isTaken, children }: BottomInsetProps) {
  const insets = useSafeAreaInsets();
  return (
    <SafeAreaInsetsContext value={isTaken ? { ...insets, bottom: 0 } : insets}>
      {children}
    </SafeAreaInsetsContext>
  );
}
