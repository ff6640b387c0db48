import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';

/** Who comes back to a screen goes on where they left it, also with a keyboard or a screen reader. */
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
