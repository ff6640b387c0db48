import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, type EasingFunction, Platform } from 'react-native';

import { useReducedMotion } from '@/platform/useReducedMotion';

type Slide = {
  /** The start value. Without it there is no first animation. */
  from?: number;
  duration?: number;
  easing?: EasingFunction;
  /** Runs when the value has reached its target, but not when the target changed on the way. */
  onArrive?: () => void;
};

/** Moves a value to its target. When the target changes, it continues from the current value. */
export function useSlidingValue(
  target: number,
  { from = target, duration = 200, easing, onArrive }: Slide = {},
): Animated.Value {
  const [value] = useState(() => new Animated.Value(from));
  const isMotionReduced = useReducedMotion();

  const slide = useEffectEvent(() => {
    const motion = Animated.timing(value, {
      toValue: target,
      duration: isMotionReduced ? 0 : duration,
      easing,
      useNativeDriver: Platform.OS !== 'web',
    });
    motion.start(({ finished }) => finished && onArrive?.());
    return () => motion.stop();
  });
  useEffect(() => slide(), [target]);

  return value;
}
