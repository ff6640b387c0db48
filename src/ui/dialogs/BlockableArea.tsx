import type { ReactNode } from 'react';
import { View } from 'react-native';

type BlockableAreaProps = {
  isBlocked: boolean;
  children: ReactNode;
};

/** What screen readers skip while something lies above it: the app's screens, a conversation. */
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
