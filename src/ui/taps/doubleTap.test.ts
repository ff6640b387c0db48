import { getDefaultStore } from 'jotai';
import type { GestureResponderEvent } from 'react-native';

import { noteTap, shieldedTapAtom, shieldSecondTap } from './doubleTap';

const shielded = () => getDefaultStore().get(shieldedTapAtom);

test('a busy app also shields what a tap uncovers, until the second tap has come', () => {
  jest.useFakeTimers();
  noteTap({ nativeEvent: { pageX: 20, pageY: 30 } } as GestureResponderEvent);
  // The app needs this long to draw what the tap has opened.
  jest.advanceTimersByTime(1_000);
  shieldSecondTap();
  // The timer that is due may run before the second tap comes.
  jest.advanceTimersToNextTimer();
  expect(shielded()).toMatchObject({ x: 20, y: 30 });
  jest.runAllTimers();
  expect(shielded()).toBeUndefined();
});
