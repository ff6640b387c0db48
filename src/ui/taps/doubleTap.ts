import { atom, getDefaultStore } from 'jotai';
import { useEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { afterTaps } from './afterTaps';

/** The longest time between the two taps of a double tap, in milliseconds. */
export const LONGEST_DOUBLE_TAP = 400;

type Tap = { x: number; y: number; at: number };

let lastTap: Tap | undefined;

/** Use this as `onStartShouldSetResponderCapture` of a view that may disappear because of a tap. */
export function noteTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
  lastTap = { x: pageX, y: pageY, at: performance.now() };
  return false;
}

/** The place on the screens that ignores taps for a moment. */
export const shieldedTapAtom = atom<Tap>();

/**
 * Call this when a tap has uncovered something new. The second tap of a double tap is meant for
 * what was there before, so it is ignored.
 */
export function shieldSecondTap() {
  const tap = lastTap;
  if (!tap) return;
  const { set } = getDefaultStore();
  set(shieldedTapAtom, tap);
  afterTaps(tap.at + LONGEST_DOUBLE_TAP - performance.now(), () =>
    set(shieldedTapAtom, (shielded) => (shielded === tap ? undefined : shielded)),
  );
}

/**
 * For something that appears or disappears within a screen, at the place where the person has
 * tapped.
 */
export const useSecondTapShield = () =>
  useEffect(() => {
    shieldSecondTap();
    return shieldSecondTap;
  }, []);
