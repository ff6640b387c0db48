import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type AccessibilityActionEvent,
  Animated,
  type GestureResponderEvent,
  type KeyDownEvent,
  Platform,
  StyleSheet,
} from 'react-native';

import { useReducedMotion } from '@/platform/useReducedMotion';

/**
 * How long a finger has to rest before it picks up the row, in milliseconds, and how far it may
 * move until then, in points.
 */
const HOLD = { duration: 300, slack: 8 };

type SortableRowProps = {
  name: string;
  /** The position of the row in the list, counted from 1. */
  position: { now: number; max: number };
  height: number;
  /** The usual position of the row. While the person holds the row, `onDrag` sets its position. */
  top: number;
  isHeld: boolean;
  canMove: boolean;
  onTake: (row: Animated.Value, finger: number) => void;
  onDrag: (finger: number) => void;
  onDrop: () => void;
  /** Moves the row by one place. -1 is up. */
  onStep: (by: 1 | -1) => void;
  children: ReactNode;
};

export function SortableRow({
  name,
  position,
  height,
  top,
  isHeld,
  canMove,
  onTake,
  onDrag,
  onDrop,
  onStep,
  children,
}: SortableRowProps) {
  const isMotionReduced = useReducedMotion();
  const [translateY] = useState(() => new Animated.Value(top));
  const press = useRef<{ timer: ReturnType<typeof setTimeout>; finger: number }>(undefined);

  const slide = useEffectEvent(() => {
    const motion = Animated.timing(translateY, {
      toValue: top,
      duration: isMotionReduced ? 0 : 150,
      useNativeDriver: Platform.OS !== 'web',
    });
    motion.start();
    return () => motion.stop();
  });
  useEffect(() => (isHeld ? undefined : slide()), [isHeld, top]);
  useEffect(() => () => clearTimeout(press.current?.timer), []);

  function begin({ nativeEvent: { pageY } }: GestureResponderEvent) {
    const timer = setTimeout(() => onTake(translateY, pageY), HOLD.duration);
    press.current = { timer, finger: pageY };
  }
  function move({ nativeEvent: { pageY } }: GestureResponderEvent) {
    if (isHeld) return onDrag(pageY);
    // The finger has moved too far, so the person is scrolling.
    const distance = Math.abs(pageY - (press.current?.finger ?? pageY));
    return distance > HOLD.slack ? clearTimeout(press.current?.timer) : undefined;
  }
  function end() {
    clearTimeout(press.current?.timer);
    if (isHeld) onDrop();
  }

  const keyboard = {
    tabIndex: 0 as const,
    onKeyDown(event: KeyDownEvent) {
      const { key } = event.nativeEvent;
      if (key !== 'ArrowUp' && key !== 'ArrowDown') return;
      event.preventDefault();
      onStep(key === 'ArrowUp' ? -1 : 1);
    },
  };
  // Screen readers read the position aloud, and move the row when the person swipes up or down.
  const control = {
    role: 'slider' as const,
    'aria-valuemin': 1,
    'aria-valuenow': position.now,
    'aria-valuemax': position.max,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
    ...(Platform.OS === 'web' && keyboard),
  };

  return (
    <Animated.View
      {...(canMove && control)}
      aria-label={name}
      onStartShouldSetResponder={() => canMove}
      onResponderGrant={begin}
      onResponderMove={move}
      onResponderTerminationRequest={() => !isHeld}
      onResponderRelease={end}
      onResponderTerminate={end}
      style={[
        styles.row,
        { height, transform: [{ translateY }, { scale: isHeld ? 1.05 : 1 }] },
        isHeld && styles.held,
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Otherwise, dragging with a mouse would select the text.
  row: { position: 'absolute', top: 0, left: 0, right: 0, userSelect: 'none' },
  held: { zIndex: 1, opacity: 0.8 },
});
