import { AppState } from 'react-native';

import { after } from './after';

let before = 0;
let cameAt = performance.now();
let isInFront = AppState.currentState !== 'background';

AppState.addEventListener('change', (state) => {
  const isNowInFront = state !== 'background';
  if (isNowInFront === isInFront) return;
  if (isInFront) before += performance.now() - cameAt;
  else cameAt = performance.now();
  isInFront = isNowInFront;
});

/**
 * The milliseconds for which people have had the app before them. For waits that should not run out
 * while they are away: phones stop the app in the background, and its clock runs on.
 */
export const frontTime = () => before + (isInFront ? performance.now() - cameAt : 0);

/** Runs something after so long in front of the person. The returned function cancels it. */
export function afterInFront(milliseconds: number, run: () => void): () => void {
  const end = frontTime() + milliseconds;
  let callOff = after(milliseconds, look);
  // Timers that are due while a phone sleeps run in the first moment after it.
  function look() {
    const rest = end - frontTime();
    if (rest > 0) callOff = after(rest, look);
    else run();
  }
  return () => callOff();
}
