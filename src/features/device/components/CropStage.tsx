import { useRef } from 'react';
import {
  type GestureResponderEvent,
  type KeyDownEvent,
  type NativeTouchEvent,
  Platform,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { Palette } from '@/ui/theme/palette';

import {
  type CropArea,
  dragArea,
  type FramePoint,
  largestArea,
  type Size,
  zoomArea,
} from '../cropArea';
import type { PickedImage } from '../PickedImage';

type CropStageProps = {
  image: PickedImage;
  /** The size of the picture in its current rotation. */
  picture: Size;
  turns: number;
  area: CropArea;
  /** The size of the visible frame. */
  frame: Size;
  /** Gets a function, because several movements can happen before the next render. */
  onChange: (change: (area: CropArea) => CropArea) => void;
};

/** The point in the middle of the fingers, and the distance between them. */
function gripOf(touches: readonly NativeTouchEvent[]) {
  const [one, other = one] = touches;
  if (!one || !other) return null;
  return {
    fingers: touches.length,
    x: (one.pageX + other.pageX) / 2,
    y: (one.pageY + other.pageY) / 2,
    span: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY),
  };
}

const CORNER: FramePoint = { x: 0, y: 0 };
const KEY_STEP = 0.05;
/** What an arrow key brings into the corner of the frame. */
const arrows: Record<string, FramePoint | undefined> = {
  ArrowLeft: { x: -KEY_STEP, y: 0 },
  ArrowRight: { x: KEY_STEP, y: 0 },
  ArrowUp: { x: 0, y: -KEY_STEP },
  ArrowDown: { x: 0, y: KEY_STEP },
};
const zooms: Record<string, number | undefined> = { '+': 1.1, '=': 1.1, '-': 1 / 1.1 };

/**
 * The picture behind the crop frame. One finger moves it, and two fingers zoom. The arrow keys, +
 * and - do the same.
 */
export function CropStage({ image, picture, turns, area, frame, onChange }: CropStageProps) {
  const { translations } = useTranslations();
  const grip = useRef<ReturnType<typeof gripOf>>(null);
  const frameView = useRef<ViewInstance>(null);
  /** The frame's upper left corner, in the coordinates of the fingers. */
  const origin = useRef({ x: 0, y: 0 });
  /** How many points one pixel of the picture needs. */
  const scale = frame.width / area.width;
  // This size does not change while the person zooms. Otherwise, phones would decode the photo at
  // each step. It is twice the size that fills the frame, so that the photo stays sharp when it is
  // enlarged.
  const laidOut = (2 * frame.width) / largestArea(picture, frame.width / frame.height).width;

  /** Runs for each finger that is put down, even if the others lie still. */
  function hold({ nativeEvent }: GestureResponderEvent) {
    grip.current = gripOf(nativeEvent.touches);
    frameView.current?.measure((_x, _y, _width, _height, x, y) => {
      origin.current = { x, y };
    });
  }

  const inFrame = ({ x, y }: FramePoint): FramePoint => ({
    x: (x - origin.current.x) / frame.width,
    y: (y - origin.current.y) / frame.height,
  });

  function follow({ nativeEvent }: GestureResponderEvent) {
    const before = grip.current;
    const now = gripOf(nativeEvent.touches);
    grip.current = now;
    // When a finger is lifted, the middle point jumps. This must not move the picture.
    if (!before || !now || before.fingers !== now.fingers) return;
    const [from, to] = [inFrame(before), inFrame(now)];
    const factor = now.span && before.span ? now.span / before.span : 1;
    onChange((latest) => dragArea(picture, latest, from, to, factor));
  }

  const keyboard = {
    tabIndex: 0 as const,
    onKeyDown(event: KeyDownEvent) {
      const { key } = event.nativeEvent;
      const arrow = arrows[key];
      const zoom = zooms[key];
      if (arrow || zoom) event.preventDefault();
      if (zoom) onChange((latest) => zoomArea(picture, latest, zoom));
      if (arrow) onChange((latest) => dragArea(picture, latest, arrow, CORNER));
    },
  };

  return (
    <View
      {...(Platform.OS === 'web' && keyboard)}
      role="application"
      aria-label={translations['ui.crop.title']}
      onStartShouldSetResponder={() => true}
      onResponderStart={hold}
      onResponderMove={follow}
      style={[styles.stage, ownTouches]}
    >
      <View ref={frameView} style={frame}>
        <View
          style={[
            styles.picture,
            {
              width: picture.width * laidOut,
              height: picture.height * laidOut,
              transform: [
                { translateX: -area.x * scale },
                { translateY: -area.y * scale },
                { scale: scale / laidOut },
              ],
            },
          ]}
        >
          <RemoteImage
            uri={image.path}
            style={{
              width: image.width * laidOut,
              height: image.height * laidOut,
              transform: [{ rotate: `${turns * 90}deg` }],
            }}
          />
        </View>
        <View style={styles.frame} />
      </View>
    </View>
  );
}

/** Otherwise, browsers would scroll and zoom the page. */
const ownTouches: ViewStyle & { touchAction: string } = { touchAction: 'none' };

const styles = StyleSheet.create({
  stage: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    userSelect: 'none',
  },
  picture: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    transformOrigin: 'top left',
  },
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderColor: Palette.base._0,
    // Darkens the part that will be cut off.
    boxShadow: '0 0 0 1000px rgba(25, 25, 25, 0.7)',
  },
});
