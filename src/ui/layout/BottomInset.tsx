import { createContext, type ReactNode, use } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

const TakenInsetContext = createContext(0);

/** How high the part of the screen is that lies below what is around. */
export const useTakenInset = () => use(TakenInsetContext);

type BottomInsetProps = {
  /** What lies around keeps clear of the phone's own buttons, so nothing inside has to. */
  isTaken: boolean;
  children: ReactNode;
};

/** Tells what is inside how far it has to stay away from the lower edge. */
export function BottomInset({ isTaken, children }: BottomInsetProps) {
  const insets = useSafeAreaInsets();
  const takenInset = useTakenInset() + (isTaken ? insets.bottom : 0);
  return (
    <TakenInsetContext value={takenInset}>
      <SafeAreaInsetsContext value={isTaken ? { ...insets, bottom: 0 } : insets}>
        {children}
      </SafeAreaInsetsContext>
    </TakenInsetContext>
  );
}
