import { type ComponentProps, use, useRef } from 'react';
import {
  type GestureResponderEvent,
  type KeyDownEvent,
  type NativeSyntheticEvent,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { keepTextFocus } from '@/ui/taps/keepTextFocus';
import { PressFailureContext } from '@/ui/taps/PressFailureContext';
import { TouchArea } from '@/ui/taps/TouchArea';
import { useDoublePress } from '@/ui/taps/useDoublePress';

type Action = () => unknown;

export type TouchableProps = {
  /**
   * If the action returns a promise, presses are ignored until the promise settles. If it fails,
   * the app tells the person.
   */
  onPress?: Action;
  /**
   * Two quick presses call this in place of `onPress`. A single press then waits for a moment, since
   * it might move the thing that the second press is meant for.
   */
  onDoublePress?: Action;
  /** In browsers, the context menu calls this as well, by a right click or the menu key. */
  onLongPress?: Action;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The opacity while a finger presses it. */
  pressedOpacity?: number;
  /**
   * How far outside of each edge touches count, in points. The touch area is always at least 44 by
   * 44.
   */
  reach?: number;
  children?: ComponentProps<typeof View>['children'];
} & Omit<
  ComponentProps<typeof Pressable>,
  'onPress' | 'onLongPress' | 'style' | 'children' | 'hitSlop' | 'disabled'
>;

const isPromise = (result: unknown): result is Promise<unknown> =>
  typeof result === 'object' && result !== null && 'then' in result;

/** The base of all buttons, chips and rows. Without an action, it is a plain box. */
export function Touchable({
  onPress,
  onDoublePress,
  onLongPress,
  disabled = false,
  role = 'button',
  style,
  pressedOpacity = 0.6,
  reach = 0,
  children,
  ...props
}: TouchableProps) {
  const tellFailure = use(PressFailureContext);
  const isSettling = useRef(false);
  const wasHeld = useRef(false);

  function start(action?: Action) {
    if (isSettling.current) return;
    const result = action?.();
    if (!isPromise(result)) return;
    isSettling.current = true;
    void result.catch(tellFailure).finally(() => {
      isSettling.current = false;
    });
  }

  const pressOnce = () => start(onPress);
  const pressOnceOrTwice = useDoublePress(pressOnce, () => start(onDoublePress));
  const press = onDoublePress ? pressOnceOrTwice : pressOnce;

  function openMenu() {
    const result = onLongPress?.();
    if (isPromise(result)) void result.catch(tellFailure);
  }

  function hold() {
    wasHeld.current = true;
    openMenu();
  }

  const browserHabits = {
    // After this event, the browser would send a click. That click would press whatever the long
    // press has just opened.
    onTouchEnd(event: GestureResponderEvent) {
      if (wasHeld.current) event.preventDefault();
      wasHeld.current = false;
    },
    // By default, React Native Web waits 50 ms before it shows that a button is pressed.
    delayPressIn: 0,
    onMouseDown: keepTextFocus,
    // React Native Web handles the space bar only for buttons.
    onKeyDown(event: KeyDownEvent) {
      const isOwn = event.target === event.currentTarget && !event.defaultPrevented;
      const { key, repeat } = event.nativeEvent;
      if (disabled || !isOwn || key !== ' ' || role === 'link') return;
      event.preventDefault();
      if (!repeat) press({ timeStamp: event.timeStamp });
    },
    onContextMenu(event: NativeSyntheticEvent<unknown>) {
      // If a finger has pressed long, this function was called already.
      if (disabled || !onLongPress || event.defaultPrevented) return;
      event.preventDefault();
      openMenu();
    },
  };

  if (!onPress && !onDoublePress && !onLongPress) {
    const { ref, testID, onLayout, 'aria-label': label } = props;
    return (
      <View
        ref={ref}
        testID={testID}
        onLayout={onLayout}
        aria-label={label}
        role={label ? 'img' : undefined}
        // Phones leave out boxes that draw nothing. The label would be lost as well.
        collapsable={!label}
        style={style}
      >
        {children}
      </View>
    );
  }

  return (
    <Pressable
      {...props}
      {...(Platform.OS === 'web' && browserHabits)}
      role={role}
      disabled={disabled}
      onPress={press}
      onLongPress={onLongPress && hold}
      style={({ pressed }) => [styles.base, style, pressed && { opacity: pressedOpacity }]}
    >
      <TouchArea reach={reach} />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // A double tap would select the label, and browsers cancel a press that selects text.
  base: { userSelect: 'none' },
});
