/*
 * Draws a looping animation over the window's height once it has loaded, and nothing for people
 * who prefer less motion.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useReducedMotion } from '@/platform/useReducedMotion';
import { remoteAnimation } from '@/ui/display/remoteAnimation';
import { useAppWidth } from '@/ui/layout/useAppWidth';

const confetti = remoteAnimation('roulette-confetti.json');

/** Confetti that falls behind the wheel. The animation loads in advance. */
export function RouletteConfetti({ isFalling }: { isFalling: boolean }) {
  // Subscribes even while nothing falls, so the component renders again when the animation
  // arrives. All hooks have to run before the early return below.
  const loaded = useSyncExternalStore(confetti.subscribe, confetti.current);
  const width = useAppWidth();
  const { height } = useWindowDimensions();
  const isStill = useReducedMotion();
  if (!isFalling || !loaded || isStill) return null;
  return (
    <View aria-hidden style={styles.layer}>
      <loaded.Loop animation={loaded.animation} width={width} height={height} />
    </View>
  );
}

/**
 * Without `pointerEvents: 'none'`, this layer could catch touches meant for what it overlaps.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: -100, left: 0, pointerEvents: 'none' },
});
