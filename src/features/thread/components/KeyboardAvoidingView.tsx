import { createContext, type ReactElement, type ReactNode, use, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

import { after } from '@/platform/after';
import { useHardwareBackButton } from '@/ui/layout/BackButtonStackProvider';
import { TypingArea } from '@/ui/layout/TypingArea';
import { useFocusReturn } from '@/ui/layout/useFocusReturn';

type KeyboardArea = {
  showKeyboardAreaView: () => void;
  hideKeyboardAreaView: () => void;
  /** For a field that gets the focus. */
  leaveToKeyboard: () => void;
  isKeyboardAreaViewVisible: boolean;
};

const nothing = () => {};

const KeyboardAreaContext = createContext<KeyboardArea>({
  showKeyboardAreaView: nothing,
  hideKeyboardAreaView: nothing,
  leaveToKeyboard: nothing,
  isKeyboardAreaViewVisible: false,
});

export const useKeyboardAvoidingViewContext = () => use(KeyboardAreaContext);

/** How long a phone's keyboard takes to open, in milliseconds. */
const KEYBOARD_OPENING = 400;

type KeyboardAvoidingViewProps = {
  /** A panel that can take the place of the keyboard. */
  KeyboardAreaView: ReactElement;
  children: ReactNode;
};

/** Keeps its content above the keyboard, or above a panel in its place. */
export function KeyboardAvoidingView({ KeyboardAreaView, children }: KeyboardAvoidingViewProps) {
  const [isKeyboardAreaViewVisible, setVisible] = useState(false);

  function showKeyboardAreaView() {
    setVisible(true);
    // The panel must be there before the keyboard closes, or the content would jump down and up
    // again.
    setTimeout(Keyboard.dismiss);
  }
  const hideKeyboardAreaView = () => setVisible(false);

  function leaveToKeyboard() {
    if (Platform.OS === 'web') hideKeyboardAreaView();
    // The panel goes once the keyboard covers it, or the field would drop and rise again.
    else if (isKeyboardAreaViewVisible) after(KEYBOARD_OPENING, hideKeyboardAreaView);
  }

  useFocusReturn(isKeyboardAreaViewVisible);
  useHardwareBackButton(() => {
    hideKeyboardAreaView();
    return true;
  }, isKeyboardAreaViewVisible);

  return (
    <KeyboardAreaContext
      value={{
        showKeyboardAreaView,
        hideKeyboardAreaView,
        leaveToKeyboard,
        isKeyboardAreaViewVisible,
      }}
    >
      <TypingArea panel={isKeyboardAreaViewVisible && KeyboardAreaView}>{children}</TypingArea>
    </KeyboardAreaContext>
  );
}
