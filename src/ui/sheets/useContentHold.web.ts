import { useEffect, useRef } from 'react';

/**
 * Returns a function that says whether the content of a sheet is held. Held content neither scrolls
 * nor gets a click. Otherwise, a browser would scroll the content of a sheet that follows the
 * finger, and after a mouse has pulled it, the button below the mouse would be pressed.
 */
export function useContentHold(): (holds: boolean) => void {
  const isHeld = useRef(false);

  useEffect(() => {
    const end = new AbortController();
    function stop(event: Event) {
      if (!isHeld.current || !event.cancelable) return;
      event.preventDefault();
      event.stopPropagation();
    }
    // These listeners hear a touch only after React Native has decided who gets it.
    window.addEventListener('touchmove', stop, { passive: false, signal: end.signal });
    window.addEventListener('click', stop, { capture: true, signal: end.signal });
    return () => end.abort();
  }, []);

  return (holds) => {
    // The click comes right after the mouse button is released.
    if (holds) isHeld.current = true;
    else setTimeout(() => (isHeld.current = false));
  };
}
