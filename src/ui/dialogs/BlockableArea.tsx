import type { ReactNode } from 'react';
import { View } from 'react-native';

type BlockableAreaProps = {
  isBlocked: boolean;
  /** As high as its content, not as its parent. */
  isRow?: boolean;
  children: ReactNode;
};

/** What screen readers skip while something lies above it: the app's screens, a conversation. */
export function BlockableArea({ isBlocked, isRow = false, children }: BlockableAreaProps) {
  return (
    <View
      style={!isRow && { flex: 1 }}
      importantForAccessibility={isBlocked ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}
