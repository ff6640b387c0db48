import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';

/** Restores the focus when the person comes back to a screen, for keyboards and screen readers. */
export function useReturningFocus() {
  const isShown = useIsFocused();
  const left = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    if (!isShown) return undefined;
    left.current?.focus({ preventScroll: true });
    return () => {
      const { activeElement } = document;
      left.current = activeElement instanceof HTMLElement ? activeElement : null;
    };
  }, [isShown]);
}
