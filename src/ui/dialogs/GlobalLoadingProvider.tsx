import { useAtomValue } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHardwareBackButton } from '@/ui/layout/BackButtonStackProvider';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';

import { BlockableArea } from './BlockableArea';
import { coverNoteAtom, useGlobalLoading } from './globalLoading';

/** Covers the screens while something runs that must not be interrupted. Dialogs stay above it. */
export function GlobalLoadingProvider({ children }: { children: ReactNode }) {
  const { loading } = useGlobalLoading();
  const note = useAtomValue(coverNoteAtom);
  useHardwareBackButton(() => {
    note?.end();
    return true;
  }, loading);
  return (
    <View style={styles.fill}>
      <BlockableArea isBlocked={loading}>{children}</BlockableArea>
      <CustomActivityIndicator loading={loading} text={note?.text} style={styles.overlay} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  overlay: { zIndex: 1 },
});
