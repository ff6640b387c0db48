import { BackHandler } from 'react-native';

/** Android asks the newest listener first and stops at the first that answers true. */
export function onBackPress(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}
