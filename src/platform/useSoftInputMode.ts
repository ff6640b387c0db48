import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

const { SOFT_INPUT_ADJUST_NOTHING, SOFT_INPUT_ADJUST_RESIZE } = AndroidSoftInputModes;

/**
 * While this screen is in front, the keyboard does not resize the window, because the screen makes
 * room for it by itself. Other screens need the resizing.
 */
export function useSoftInputMode() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    KeyboardController.setInputMode(SOFT_INPUT_ADJUST_NOTHING);
    return () => KeyboardController.setInputMode(SOFT_INPUT_ADJUST_RESIZE);
  }, [isFocused]);
}
