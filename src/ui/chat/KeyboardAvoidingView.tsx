import { createContext, type ReactElement, type ReactNode, use, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSoftInputMode } from '@/platform/useSoftInputMode';
import { useHardwareBackButton } from '@/ui/dialogs/BackButtonStackProvider';
import { KeyboardAvoidingArea } from '@/ui/layout/KeyboardAvoidingArea';
import { useFocusReturn } from '@/ui/layout/useFocusReturn';

type KeyboardArea = {
  showKeyboardAreaView: () => void;
  hideKeyboardAreaView: () => void;
  isKeyboardAreaViewVisible: boolean;
};

const nothing = () => {};

const KeyboardAreaContext = createContext<KeyboardArea>({
  showKeyboardAreaView: nothing,
  hideKeyboardAreaView: nothing,
  isKeyboardAreaViewVisible: false,
});

export const useKeyboardAvoidingViewContext = () => use(KeyboardAreaContext);

type KeyboardAvoidingViewProps = {
  /** Takes the place of the keyboard. It reaches down to the edge of the screen. */
  KeyboardAreaView?: ReactElement;
  children: ReactNode;
};

/** Keeps its content above the keyboard, or above a panel in its place. */
export function KeyboardAvoidingView({ KeyboardAreaView, children }: KeyboardAvoidingViewProps) {
  const { bottom } = useSafeAreaInsets();
  const [isKeyboardAreaViewVisible, setVisible] = useState(false);

  function showKeyboardAreaView() {
    setVisible(true);
    // The panel must be there before the keyboard closes, or the content would jump down and up
    // again.
    setTimeout(Keyboard.dismiss);
  }
  const hideKeyboardAreaView = () => setVisible(false);

  useSoftInputMode();
  useFocusReturn(isKeyboardAreaViewVisible);
  useHardwareBackButton(() => {
    hideKeyboardAreaView();
    return true;
  }, isKeyboardAreaViewVisible);

  return (
    <KeyboardAreaContext
      value={{ showKeyboardAreaView, hideKeyboardAreaView, isKeyboardAreaViewVisible }}
    >
      {/* The keyboard covers the space that is kept free of the system's own bar. */}
      <KeyboardAvoidingArea
        behavior="padding"
        keyboardVerticalOffset={-bottom}
        style={styles.column}
      >
        {children}
        {isKeyboardAreaViewVisible ? KeyboardAreaView : <View style={{ height: bottom }} />}
      </KeyboardAvoidingArea>
    </KeyboardAreaContext>
  );
}

const styles = StyleSheet.create({ column: { flex: 1 } });
