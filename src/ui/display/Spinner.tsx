import { useSyncExternalStore } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { recolored, remoteAnimation } from './remoteAnimation';

const spinner = remoteAnimation('loading.json');

type SpinnerProps = {
  size: number;
  /** "#" and six digits. */
  color: string;
};

/** The platform's own spinner is shown until the animation has loaded. */
export function Spinner({ size, color }: SpinnerProps) {
  const loaded = useSyncExternalStore(spinner.subscribe, spinner.current);
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants">
      {loaded ? (
        <loaded.Loop
          animation={recolored(loaded.animation, ['spinner Outlines'], color)}
          width={size}
          height={size}
        />
      ) : (
        <ActivityIndicator size={size} color={color} />
      )}
    </View>
  );
}
