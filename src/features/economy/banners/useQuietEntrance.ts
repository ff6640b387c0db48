import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/**
 * Whether something above a list may be shown now. It goes at once, but comes only while nobody
 * looks at the screen: the rows would move under a finger.
 */
export function useQuietEntrance(isWanted: boolean): boolean {
  const isFocused = useIsFocused();
  const [isShown, setShown] = useState(isWanted);
  if (isShown !== isWanted && (!isWanted || !isFocused)) setShown(isWanted);
  return isShown && isWanted;
}
