import { type GestureResponderEvent, PanResponder, type ViewInstance } from 'react-native';

type Pull = {
  onStart: () => void;
  /** Gets how far the finger is below the point where it began to pull, in points. */
  onMove: (distance: number) => void;
  /** Also gets the speed with which the finger left, in points per millisecond. */
  onEnd: (distance: number, speed: number) => void;
};

/** How far a finger may move during a tap, in points. */
const LONGEST_JITTER = 8;

/** A finger that rests for longer than this before it leaves has lost its speed. In milliseconds. */
const LONGEST_REST = 100;

/** How long the finger has rested when it leaves, in milliseconds. */
function restBefore({ nativeEvent, touchHistory }: GestureResponderEvent): number {
  const finger = touchHistory.touchBank[nativeEvent.identifier];
  return finger ? finger.currentTimeStamp - finger.previousTimeStamp : 0;
}

/** Whether a finger that moves down scrolls something there, or selects text. */
function isForContent({ target, currentTarget }: GestureResponderEvent): boolean {
  let element: ViewInstance['parentElement'] = typeof target === 'object' ? target : null;
  while (element && element !== currentTarget) {
    // Text fields are called INPUT or TEXTAREA in browsers, and RN:TextInput on phones.
    if (element.scrollTop > 0 || /(input|textarea)$/i.test(element.tagName)) return true;
    element = element.parentElement;
  }
  return false;
}

/** The handlers of a view that people can pull down, wherever they touch it. */
export function pullHandlers({ onStart, onMove, onEnd }: Pull) {
  // The first touch decides: a finger that scrolls a list up to its beginning doesn't go on to pull.
  let canPull = false;
  return PanResponder.create({
    onStartShouldSetPanResponderCapture(event) {
      canPull = !isForContent(event);
      return false;
    },
    onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
      canPull && dy > LONGEST_JITTER && dy > Math.abs(dx),
    onPanResponderGrant: onStart,
    onPanResponderMove: (_event, { dy }) => onMove(dy),
    // `vy` is the speed of the last move, however long ago that was.
    onPanResponderRelease: (event, { dy, vy }) =>
      onEnd(dy, restBefore(event) > LONGEST_REST ? 0 : vy),
    onPanResponderTerminate: () => onEnd(0, 0),
  }).panHandlers;
}
