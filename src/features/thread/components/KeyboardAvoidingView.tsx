import { createContext, type ReactElement, type ReactNode, use, useState } from 'react';
import { Keyboard } from 'react-native';

import { useHardwareBackButton } from '@/ui/layout/BackButtonStackProvider';
import { TypingArea } from '@/ui/layout/TypingArea';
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

  useFocusReturn(isKeyboardAreaViewVisible);
  useHardwareBackButton(() => {
    hideKeyboardAreaView();
    return true;
  }, isKeyboardAreaViewVisible);

  return (
    <KeyboardAreaContext
      value={{ showKeyboardAreaView, hideKeyboardAreaView, isKeyboardAreaViewVisible }}
    >
      <TypingArea panel={isKeyboardAreaViewVisible && KeyboardAreaView}>{children}</TypingArea>
    </KeyboardAreaContext>
  );
}
