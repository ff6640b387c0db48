import { useSyncExternalStore } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { recolored, spinnerAnimation } from './spinnerAnimation';

interface SpinnerProps {
  size: number;
  /** "#" and six digits. */
  color: string;
}

/** Turns from the first frame on: the platform's own spinner until the animation has loaded. */
export function Spinner({ size, color }: SpinnerProps) {
  const loaded = useSyncExternalStore(spinnerAnimation.subscribe, spinnerAnimation.current);
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants">
      {loaded ? (
        <loaded.Loop
          animation={recolored(loaded.animation, 'spinner Outlines', color)}
          size={size}
        />
      ) : (
        <ActivityIndicator size={size} color={color} />
      )}
    </View>
  );
}
