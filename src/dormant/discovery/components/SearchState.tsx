/*
 * Shows an animation with a title and a text in the middle of its parent. The animation is loaded
 * from afar and arrives through a small store outside React, while the words are there from the
 * first render.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { recolored, remoteAnimation } from '@/ui/display/remoteAnimation';
import { AnnouncedBox } from '@/ui/layout/AnnouncedBox';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

/**
 * Created once for the module, so all instances share one animation and its loading state.
 */
const searching = remoteAnimation('searching.json');

/** Shown behind the pages. It tells the state of the search for first scenes. */
export function SearchState({ title, text }: { title: string; text: string }) {
  // Renders again when the store reports a change. Until then nothing is drawn in the animation's
  // box, which has a fixed size, so the words do not jump when it appears. The two recolourings
  // are nested, as the second works on the result of the first.
  const loaded = useSyncExternalStore(searching.subscribe, searching.current);
  return (
    <AnnouncedBox style={styles.column}>
      <View aria-hidden style={styles.animation}>
        {loaded && (
          <loaded.Loop
            animation={recolored(
              recolored(loaded.animation, ['heart'], '#FF88B1'),
              ['Shape Layer 1', 'Shape Layer 2'],
              '#FFE4EE',
            )}
            width={ANIMATION_SIZE}
            height={ANIMATION_SIZE}
          />
        )}
      </View>
      <ThemedText variant="h20" color={Palette.base._0} style={styles.text}>
        {title}
      </ThemedText>
      <ThemedText variant="p14" color={Palette.base._0} style={styles.text}>
        {text}
      </ThemedText>
    </AnnouncedBox>
  );
}

/**
 * Declared below the component, which is fine because it is read only when the component renders,
 * after the module has loaded.
 */
const ANIMATION_SIZE = 150;

const styles = StyleSheet.create({
  column: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    marginBottom: 30,
    paddingHorizontal: 60,
  },
  animation: { width: ANIMATION_SIZE, height: ANIMATION_SIZE },
  text: { textAlign: 'center' },
});
