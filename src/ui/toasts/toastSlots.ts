import { atom } from 'jotai';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { afterInFront } from '@/platform/frontTime';
import type { IconName } from '@/ui/icons/iconPaths';
import type { AppearanceProps } from '@/ui/theme/useAppearance';

export type ToastOptions = {
  message: string;
  status?: 'default' | 'error';
  /** How long the toast is visible, in milliseconds. Time in other apps does not count. */
  duration?: number;
  position?: 'top' | 'center' | 'bottom';
  /**
   * Called by a press anywhere on the toast. A toast with an action closes when another tab opens.
   */
  action?: { content: ReactNode; onPress: () => void };
  iconLeft?: IconName;
  iconSize?: number;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
} & AppearanceProps;

export type ShownToast = {
  id: number;
  phase: 'entering' | 'staying' | 'leaving';
  options: ToastOptions;
};

export const FADE = 100;

/** Long enough for reading two sentences. In milliseconds. */
export const LONG_DURATION = 10_000;

let toastCount = 0;

/** Shows one toast at a time. Each timer belongs to one toast, so it can't close a later one. */
function createSlot(defaultDuration: number) {
  const slot = atom<ShownToast | null>(null);

  const turn = atom(null, (get, set, id: number, phase: ShownToast['phase']) => {
    const toast = get(slot);
    if (toast?.id !== id || toast.phase === 'leaving') return false;
    set(slot, { ...toast, phase });
    return true;
  });
  /** Returns false if the toast is closing or already closed. */
  const leave = atom(null, (get, set, id: number) => {
    if (!set(turn, id, 'leaving')) return false;
    setTimeout(() => {
      if (get(slot)?.id === id) set(slot, null);
    }, FADE);
    return true;
  });
  const show = atom(null, (get, set, options: ToastOptions) => {
    const id = ++toastCount;
    const shown = get(slot);
    const phase = shown && shown.phase !== 'leaving' ? 'staying' : 'entering';
    set(slot, { id, phase, options });
    setTimeout(() => set(turn, id, 'staying'), FADE);
    afterInFront(options.duration ?? defaultDuration, () => set(leave, id));
  });
  const clear = atom(null, (_get, set) => set(slot, null));

  return { slot, show, leave, clear };
}

export type ToastSlot = ReturnType<typeof createSlot>;

export const toastSlot = createSlot(3000);

/** A notice that arrives while the app is open. It can cover a toast. */
export const inAppPushSlot = createSlot(5000);

/**
 * In a new tab, people tap what they have come for. A toast that lies over it would lead them
 * elsewhere.
 */
export const closeToastsWithAction = atom(null, (get, set) => {
  for (const { slot, leave } of [toastSlot, inAppPushSlot]) {
    const toast = get(slot);
    if (toast?.options.action) set(leave, toast.id);
  }
});
