import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, type EasingFunction, Platform } from 'react-native';

import { useReducedMotion } from '@/platform/useReducedMotion';

type Slide = {
  /** Where it begins; unless told otherwise it is there already. */
  from?: number;
  duration?: number;
  easing?: EasingFunction;
  /** Runs when it has come to its target, and not when another target took over on the way. */
  onArrive?: () => void;
};

/** Follows its target. A new target takes over from wherever the value is. */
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
