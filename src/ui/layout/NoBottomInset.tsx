import type { ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

type NoBottomInsetProps = {
  /** Leaves the insets as they are. */
  isOff: boolean;
  children: ReactNode;
};

/** For what stands above the phone's own buttons already: it need not keep clear of them. */
export function NoBottomInset({ isOff, children }: NoBottomInsetProps) {
  const insets = useSafeAreaInsets();
  return (
    <SafeAreaInsetsContext value={isOff ? insets : { ...insets, bottom: 0 }}>
      {children}
    </SafeAreaInsetsContext>
  );
}
