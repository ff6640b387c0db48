import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';

const { SOFT_INPUT_ADJUST_NOTHING, SOFT_INPUT_ADJUST_RESIZE } = AndroidSoftInputModes;

/**
 * The window keeps its size under the keyboard while this screen is in front: the screen makes room
 * by itself. The screens above it have a window that makes room for them.
 */
export function useSoftInputMode() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    KeyboardController.setInputMode(SOFT_INPUT_ADJUST_NOTHING);
    return () => KeyboardController.setInputMode(SOFT_INPUT_ADJUST_RESIZE);
  }, [isFocused]);
}
