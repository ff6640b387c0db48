import { AppState } from 'react-native';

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
