import { type Ref, useImperativeHandle } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { useReducedMotion } from '@/platform/useReducedMotion';
import { useAppWidth } from '@/ui/layout/useAppWidth';
import { Palette } from '@/ui/theme/palette';

import type { RouletteRule } from './rouletteItems';
import { RouletteReward } from './RouletteReward';
import { WheelDrawing } from './WheelDrawing';

type Stop = { selectedRuleIndex: number };

export type RouletteWheelRef = {
  /** Turns the wheel until `stopSpin` says where to stop. */
  startSpin: () => void;
  stopSpin: (at: Stop) => void;
  reset: () => void;
};

type RouletteWheelProps = {
  ref: Ref<RouletteWheelRef>;
  rouletteItems: readonly RouletteRule[];
  onEndSpin: (at: Stop) => void;
};

/** The time for one turn at full speed, in milliseconds. */
const LAP = 400;

/** This component itself checks whether people prefer less motion. Then the wheel does not turn. */
const reduceMotion = ReduceMotion.Never;
const atLapSpeed = (duration: number) => ({ duration, easing: Easing.linear, reduceMotion });

/** The wheel, below a pointer that doesn't move. */
export function RouletteWheel({ ref, rouletteItems, onEndSpin }: RouletteWheelProps) {
  const size = Math.max(0.8 * useAppWidth(), 300);
  const isStill = useReducedMotion();
  /** The number of turns. At a whole number, the first sector is at the top. */
  const spinProgression = useSharedValue(0);
  const turning = useAnimatedStyle(() => ({
    transform: [{ rotate: `${-360 * spinProgression.get()}deg` }],
  }));

  useImperativeHandle(ref, () => ({
    startSpin() {
      if (isStill) return;
      const start = spinProgression.get() % 1;
      spinProgression.set(start);
      spinProgression.set(
        withSequence(
          withTiming(start - 0.1, { duration: 400, easing: Easing.out(Easing.sin), reduceMotion }),
          withTiming(1, { duration: 1000, easing: Easing.in(Easing.quad), reduceMotion }),
          withRepeat(withTiming(2, atLapSpeed(LAP)), -1, false, undefined, reduceMotion),
        ),
      );
    },
    stopSpin({ selectedRuleIndex }) {
      const place = selectedRuleIndex / rouletteItems.length;
      if (isStill) {
        spinProgression.set(place);
        onEndSpin({ selectedRuleIndex });
        return;
      }
      const now = spinProgression.get();
      const lapEnd = Math.max(1, Math.ceil(now));
      const landing = {
        duration: 1200 + 100 * selectedRuleIndex,
        easing: Easing.out(Easing.cubic),
        reduceMotion,
      };
      spinProgression.set(
        withSequence(
          withTiming(lapEnd, atLapSpeed(Math.floor((lapEnd - now) * LAP))),
          withTiming(lapEnd + 1 + place, landing, (isDone) => {
            if (isDone) scheduleOnRN(onEndSpin, { selectedRuleIndex });
          }),
        ),
      );
    },
    reset: () => spinProgression.set(0),
  }));

  return (
    <View style={[styles.box, { width: size }]}>
      <Animated.View
        renderToHardwareTextureAndroid
        style={[styles.wheel, drawnOnce, { width: size, height: size }, turning]}
      >
        <WheelDrawing size={size} sectors={rouletteItems.length} />
        {rouletteItems.map((rule, index) => (
          <View
            key={rule.id}
            style={[
              styles.label,
              {
                transform: [
                  { rotate: `${(360 * index) / rouletteItems.length}deg` },
                  { translateY: LABEL_DEPTH - size / 2 },
                  // The text follows the radius, and is never upside down at the sides.
                  { rotate: index < rouletteItems.length / 2 ? '-90deg' : '90deg' },
                ],
              },
            ]}
          >
            <RouletteReward rule={rule} index={index} />
          </View>
        ))}
      </Animated.View>
      <View style={styles.pointer}>
        <Svg width={72} height={120}>
          <Path d={POINTER} fill={Palette.base._0} stroke={Palette.pink._100} strokeWidth={4} />
          <Path d={POINTER_EYE} fill={Palette.pink._100} />
        </Svg>
      </View>
    </View>
  );
}

/** The distance between the middle of a label and the edge of the wheel, in points. */
const LABEL_DEPTH = 62;

/** The height of the part of the pointer that is above the wheel, in points. */
const ABOVE = 50;

/**
 * Makes browsers turn the wheel as one picture, too, like `renderToHardwareTextureAndroid` on
 * Android.
 */
const drawnOnce = Platform.select<object>({ web: { willChange: 'transform' } });

const POINTER = 'M36 66C30 50 16 42 16 24a20 20 0 1 1 40 0c0 18-14 26-20 42z';
const POINTER_EYE = 'M28 24a8 8 0 1 0 16 0 8 8 0 1 0-16 0z';

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingTop: ABOVE },
  wheel: { alignItems: 'center', justifyContent: 'center' },
  label: {
    position: 'absolute',
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pointer: { position: 'absolute', top: 0, pointerEvents: 'none' },
});
