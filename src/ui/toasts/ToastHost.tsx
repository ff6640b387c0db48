import { atom, useAtom, useAtomValue } from 'jotai';
import { useEffect, useId } from 'react';
import { StyleSheet, View } from 'react-native';

import { Toast } from './Toast';
import { inAppPushSlot, type ToastSlot, toastSlot } from './toastSlots';

/** The places that could draw toasts: the app's own and one in each open dialog, newest last. */
const hostsAtom = atom<readonly string[]>([]);

function Slot({ of }: { of: ToastSlot }) {
  const toast = useAtomValue(of.slot);
  return toast && <Toast key={toast.id} toast={toast} slot={of} />;
}

/**
 * A dialog has a window of its own above the app, so it brings a host along. Only the newest host
 * draws: a toast is seen, and read out, once.
 */
export function ToastHost() {
  const id = useId();
  const [hosts, setHosts] = useAtom(hostsAtom);
  useEffect(() => {
    setHosts((others) => [...others, id]);
    return () => setHosts((all) => all.filter((other) => other !== id));
  }, [id, setHosts]);

  if (hosts.at(-1) !== id) return null;
  return (
    <View style={styles.layer}>
      <Slot of={toastSlot} />
      <Slot of={inAppPushSlot} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, pointerEvents: 'box-none' },
});
