import type { RefObject } from 'react';
import type { TextInputKeyPressEvent, ViewInstance } from 'react-native';

const HAS_MOUSE = '(hover: hover) and (pointer: fine)';

/**
 * For a text field: at a desk, Enter presses its button, and Shift+Enter begins a line. On a touch
 * screen every Enter begins a line.
 */
export const usePressByEnter =
  (button: RefObject<ViewInstance | null>) => (event: TextInputKeyPressEvent) => {
    const { key, shiftKey, isComposing, keyCode } = event.nativeEvent as unknown as KeyboardEvent;
    // Enter also confirms what an input method has composed. In Safari the composition has ended by
    // then, and only this code tells whose key it was.
    const isForInputMethod = isComposing || keyCode === 229;
    if (key !== 'Enter' || shiftKey || isForInputMethod) return;
    if (!window.matchMedia(HAS_MOUSE).matches) return;
    event.preventDefault();
    (button.current as unknown as HTMLElement | null)?.click();
  };
