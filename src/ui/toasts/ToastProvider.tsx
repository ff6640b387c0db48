import { useSetAtom } from 'jotai';
import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressFailureContext } from '@/ui/controls/PressFailureContext';

import { ToastHost } from './ToastHost';
import { inAppPushSlot } from './toastSlots';
import { useTellFailure } from './useTellFailure';

type OpenLink = (deepLink: string) => void;

const OpenLinkContext = createContext<OpenLink>(() => {});

type ToastProviderProps = {
  /** Opens the screen of a link of the app. */
  openLink: OpenLink;
  children: ReactNode;
};

/** Shows toasts above the screens and the loading overlay, so it must stand around both. */
export function ToastProvider({ openLink, children }: ToastProviderProps) {
  return (
    <OpenLinkContext value={openLink}>
      <PressFailureContext value={useTellFailure()}>
        <View style={styles.fill}>
          {children}
          <ToastHost />
        </View>
      </PressFailureContext>
    </OpenLinkContext>
  );
}

type InAppPush = {
  title: string;
  /** Shown in place of the title. */
  inAppTitle?: string;
  /** Without it there is nothing to press. */
  actionText?: string;
  deepLink?: string;
  status?: 'default' | 'error';
  duration?: number;
};

/** Shows a notice that arrived while the app is open. */
export function useSetInAppPush() {
  const openLink = use(OpenLinkContext);
  const show = useSetAtom(inAppPushSlot.show);
  return ({ title, inAppTitle, actionText, deepLink, status, duration }: InAppPush) =>
    show({
      message: inAppTitle ?? title,
      status,
      duration,
      iconLeft: status === 'error' ? 'alert-circle' : undefined,
      action: actionText
        ? { content: actionText, onPress: () => deepLink && openLink(deepLink) }
        : undefined,
    });
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
