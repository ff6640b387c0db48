import { useAtomValue } from 'jotai';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { noteTap, shieldedTapAtom, shieldSecondTap } from '@/ui/controls/doubleTap';
import { useAppWidth } from '@/ui/layout/useAppWidth';

import { navigationRef } from './navigationRef';

/** Width and height in points, around the first tap: a finger does not hit the same point twice. */
const SIZE = 60;

const topScreen = () => navigationRef.getRootState()?.routes.at(-1)?.key;

/**
 * The second tap of a double tap that opens a screen, or closes a screen, dialog or tooltip, was meant
 * for what was there, and would press what lies at the same place now: collect, choose or send.
 */
export function SecondTapShield({ children }: { children: ReactNode }) {
  const tap = useAtomValue(shieldedTapAtom);
  const margin = (useWindowDimensions().width - useAppWidth()) / 2;

  useEffect(() => {
    let shown = topScreen();
    return navigationRef.addListener('state', () => {
      const isSame = topScreen() === shown;
      shown = topScreen();
      if (!isSame) shieldSecondTap();
    });
  }, []);

  return (
    <View onStartShouldSetResponderCapture={noteTap} style={styles.screens}>
      {children}
      {tap && (
        <View
          aria-hidden
          style={[styles.shield, { left: tap.x - margin - SIZE / 2, top: tap.y - SIZE / 2 }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  shield: { position: 'absolute', width: SIZE, height: SIZE },
});
