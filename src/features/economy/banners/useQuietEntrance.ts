import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { after } from '@/platform/after';

/** Who comes back to the app looks around for so many milliseconds, and touches nothing yet. */
const FIRST_LOOK = 2_000;

/** Whether the app is in the background, or has only just come back from it. */
function useIsReturning(): boolean {
  const [isReturning, setReturning] = useState(false);
  useEffect(() => {
    let cancel = () => {};
    const listener = AppState.addEventListener('change', (state) => {
      cancel();
      setReturning(true);
      if (state === 'active') cancel = after(FIRST_LOOK, () => setReturning(false));
    });
    return () => {
      cancel();
      listener.remove();
    };
  }, []);
  return isReturning;
}

/**
 * Whether something above a list may be shown now. It goes at once. It comes only while nobody is
 * about to touch the list, whose rows would move under a finger; one without rows does not mind.
 */
export function useQuietEntrance(isWanted: boolean, { isListEmpty = false } = {}): boolean {
  const isFocused = useIsFocused();
  const isReturning = useIsReturning();
  const mayCome = !isFocused || isReturning || isListEmpty;
  const [isShown, setShown] = useState(isWanted);
  if (isShown !== isWanted && (!isWanted || mayCome)) setShown(isWanted);
  return isShown && isWanted;
}
