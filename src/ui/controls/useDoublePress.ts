import { useRef } from 'react';

const LONGEST_PAUSE = 250;

/** Tells the second of two quick presses, on top of the two presses that it is made of. */
export function useDoublePress(onDoublePress?: () => unknown, onPress?: () => void) {
  const lastPress = useRef(-Infinity);
  return () => {
    const now = performance.now();
    const isSecond = now - lastPress.current < LONGEST_PAUSE;
    lastPress.current = isSecond ? -Infinity : now;
    onPress?.();
    return isSecond ? onDoublePress?.() : undefined;
  };
}
