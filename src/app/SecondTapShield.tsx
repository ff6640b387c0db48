import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, useWindowDimensions, View } from 'react-native';

import { after } from '@/platform/after';
import { LONGEST_DOUBLE_TAP } from '@/ui/controls/doubleTap';
import { useAppWidth } from '@/ui/layout/useAppWidth';

import { navigationRef } from './navigationRef';

/** Width and height in points, around the first tap: a finger does not hit the same point twice. */
const SIZE = 60;

type Tap = { x: number; y: number; at: number };

const topScreen = () => navigationRef.getRootState()?.routes.at(-1)?.key;

/**
 * The second tap of a double tap that opens or closes a screen was meant for the screen that was
 * there, and would press what lies at the same place on the new one: collect, choose or send.
 */
export function SecondTapShield({ children }: { children: ReactNode }) {
  const lastTap = useRef<Tap>(undefined);
  const [shield, setShield] = useState<Tap>();
  const margin = (useWindowDimensions().width - useAppWidth()) / 2;

  useEffect(() => {
    let shown = topScreen();
    let removeShield = () => {};
    const stopListening = navigationRef.addListener('state', () => {
      const isSame = topScreen() === shown;
      shown = topScreen();
      const tap = lastTap.current;
      const rest = tap ? tap.at + LONGEST_DOUBLE_TAP - performance.now() : 0;
      if (isSame || rest <= 0) return;
      setShield(tap);
      removeShield();
      removeShield = after(rest, () => setShield(undefined));
    });
    return () => {
      stopListening();
      removeShield();
    };
  }, []);

  function noteTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    lastTap.current = { x: pageX, y: pageY, at: performance.now() };
    return false;
  }

  return (
    <View onStartShouldSetResponderCapture={noteTap} style={styles.screens}>
      {children}
      {shield && (
        <View
          aria-hidden
          style={[styles.shield, { left: shield.x - margin - SIZE / 2, top: shield.y - SIZE / 2 }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  shield: { position: 'absolute', width: SIZE, height: SIZE },
});
