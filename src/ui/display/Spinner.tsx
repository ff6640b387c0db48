import { useSyncExternalStore } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { useHasPassed } from '@/platform/useHasPassed';

import { recolored, remoteAnimation } from './remoteAnimation';

const spinner = remoteAnimation('loading.json');

/** What loads faster shows no spinner, which would only flicker and hold up what it announces. */
const PATIENCE = 150;

type SpinnerProps = {
  size: number;
  /** "#" and six digits. */
  color: string;
};

export function Spinner({ size, color }: SpinnerProps) {
  const isLate = useHasPassed(PATIENCE);
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={{ minWidth: size, minHeight: size }}
    >
      {isLate && <Turning size={size} color={color} />}
    </View>
  );
}

/** The platform's own spinner is shown until the animation has loaded. */
function Turning({ size, color }: SpinnerProps) {
  const loaded = useSyncExternalStore(spinner.subscribe, spinner.current);
  if (!loaded) return <ActivityIndicator size={size} color={color} />;
  const animation = recolored(loaded.animation, ['spinner Outlines'], color);
  return <loaded.Loop animation={animation} width={size} height={size} />;
}
