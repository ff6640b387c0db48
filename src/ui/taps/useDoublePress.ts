import { useRef } from 'react';

import { afterTaps } from './afterTaps';

/**
 * The longest time between two presses, in milliseconds. It is shorter than a slow double tap,
 * since every single press has to wait for so long.
 */
const LONGEST_PAUSE = 250;

type PressEvent = {
  timeStamp: number;
  /** The touch of a phone. */
  nativeEvent?: { timestamp?: number };
};

/**
 * When the finger made the press. A busy app handles it only later, and for touches on phones,
 * `timeStamp` is this later time.
 */
const pressedAt = ({ nativeEvent, timeStamp }: PressEvent) => nativeEvent?.timestamp ?? timeStamp;

/**
 * Distinguishes two quick presses from a single one, however busy the app is. The single press waits
 * for a moment, since it might move the thing that the second press is meant for.
 */
export function useDoublePress(pressOnce: () => void, pressTwice: () => void) {
  const waiting = useRef<{ at: number; cancel: () => void }>(undefined);
  return (event: PressEvent) => {
    const at = pressedAt(event);
    const first = waiting.current;
    first?.cancel();
    waiting.current = undefined;
    if (first && at - first.at <= LONGEST_PAUSE) return pressTwice();
    if (first) pressOnce();
    const cancel = afterTaps(LONGEST_PAUSE, () => {
      waiting.current = undefined;
      pressOnce();
    });
    waiting.current = { at, cancel };
  };
}
