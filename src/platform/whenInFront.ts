import { AppState } from 'react-native';

/** Resolves as soon as the person looks at the app. */
export const whenInFront = (): Promise<void> =>
  new Promise((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const listening = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      listening.remove();
      resolve();
    });
  });
