import { atom, useAtom, useAtomValue } from 'jotai';
import { useEffect, useId } from 'react';
import { StyleSheet, View } from 'react-native';

import { Toast } from './Toast';
import { inAppPushSlot, type ToastSlot, toastSlot } from './toastSlots';

/** All mounted hosts: the app's own and one in each open dialog, newest last. */
const hostsAtom = atom<readonly string[]>([]);

function Slot({ of }: { of: ToastSlot }) {
  const toast = useAtomValue(of.slot);
  return toast && <Toast key={toast.id} toast={toast} slot={of} />;
}

/**
 * Each dialog has a window above the app and therefore needs a host of its own. Only the newest
 * host shows toasts, so that a toast is shown and read aloud once.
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
