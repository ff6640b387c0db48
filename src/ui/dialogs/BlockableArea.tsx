import type { ReactNode } from 'react';
import { View } from 'react-native';

type BlockableAreaProps = {
  isBlocked: boolean;
  children: ReactNode;
};

/** The app's screens, which screen readers skip while the loading overlay lies above them. */
export function BlockableArea({ isBlocked, children }: BlockableAreaProps) {
  return (
    <View
      style={{ flex: 1 }}
      importantForAccessibility={isBlocked ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}
