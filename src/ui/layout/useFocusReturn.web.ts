import { useLayoutEffect, useRef } from 'react';

/** When something closes together with the focus in it, whoever opened it gets the focus back. */
export function useFocusReturn(isOpen: boolean) {
  const opener = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    const { activeElement, body } = document;
    if (isOpen) {
      opener.current = activeElement instanceof HTMLElement ? activeElement : null;
    } else if (!activeElement || activeElement === body) {
      opener.current?.focus({ preventScroll: true });
    }
  }, [isOpen]);
}
