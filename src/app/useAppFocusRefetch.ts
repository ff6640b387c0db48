import { focusManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

const onAppStateChange = (state: AppStateStatus) => focusManager.setFocused(state === 'active');

/** Refreshes records when the person comes back to the app. */
export function useAppFocusRefetch() {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', onAppStateChange);
    return () => subscription.remove();
  }, []);
}
