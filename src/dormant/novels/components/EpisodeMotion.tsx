/*
 * Draws a looping animation at the app's width and the window's height, once its remote file is
 * loaded.
 */
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { animationAt } from '@/ui/display/remoteAnimation';
import { useAppWidth } from '@/ui/layout/useAppWidth';

/** An animation that covers the whole player. Another animation needs another `key`. */
export function EpisodeMotion({ url }: { url: string }) {
  // The initializer runs just on mount. It keeps one store across renders, and a later `url` is
  // ignored.
  const [motion] = useState(() => animationAt(url));
  const loaded = useSyncExternalStore(motion.subscribe, motion.current);
  const width = useAppWidth();
  const { height } = useWindowDimensions();
  // Nothing is drawn until the store has an animation, and touches pass through the layer.
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.layer]}>
      {loaded && <loaded.Loop animation={loaded.animation} width={width} height={height} />}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { pointerEvents: 'none' } });
