import { useRef } from 'react';
import { type GestureResponderEvent, Platform } from 'react-native';

const LONGEST_TAP = 150;
const SMALLEST_DRAG = 10;

/**
 * Handlers for a short touch that neither scrolls nor presses for long. Whatever lies below the finger
 * gets it too.
 */
export function useTapGesture(onTap: () => void) {
  const start = useRef({ at: -Infinity, y: 0 });

  const handlers = {
    begin({ nativeEvent }: GestureResponderEvent) {
      start.current = { at: Date.now(), y: nativeEvent.pageY };
    },
    end({ nativeEvent }: GestureResponderEvent) {
      const { at, y } = start.current;
      const hasScrolled = Math.abs(nativeEvent.pageY - y) > SMALLEST_DRAG;
      if (Date.now() - at <= LONGEST_TAP && !hasScrolled) onTap();
    },
  };
  return {
    onTouchStart: handlers.begin,
    onTouchEnd: handlers.end,
    ...(Platform.OS === 'web' && { onMouseDown: handlers.begin, onMouseUp: handlers.end }),
  };
}
