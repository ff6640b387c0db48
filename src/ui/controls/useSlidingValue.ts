import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

import { useReducedMotion } from '@/platform/useReducedMotion';

/** Follows its target. It starts there, and a new target takes over from wherever it is. */
export function useSlidingValue(target: number, duration = 200): Animated.Value {
  const [value] = useState(() => new Animated.Value(target));
  const isMotionReduced = useReducedMotion();

  useEffect(() => {
    const slide = Animated.timing(value, {
      toValue: target,
      duration: isMotionReduced ? 0 : duration,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    return () => slide.stop();
  }, [value, target, duration, isMotionReduced]);

  return value;
}
