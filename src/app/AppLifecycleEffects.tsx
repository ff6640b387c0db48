import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { useRestrictedTime } from '@/api/operations/queries';
import { useAuthUserId } from '@/api/session/authState';
import { ownChanges } from '@/api/users/patch';
import { useAppManualUpdater, useAppPermissions } from '@/features/device';
import {
  RestrictedModeModal,
  RestrictedTimeModal,
  useOpenRestrictedModeSettings,
  useSystemThemeWatcher,
} from '@/features/settings';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { APP_VERSION } from '@/platform/appVersion';
import { reportError } from '@/platform/reportError';
import { forgetUnstoredTexts, unstoredTextsAtom } from '@/platform/unstoredText';
import { jsonStorage } from '@/platform/useStorage';
import { forgetRefusedTexts } from '@/ui/dialogs/refusedTexts';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useToast } from '@/ui/toasts/useToast';

const MINUTE = 60_000;

/** What goes on without a screen for as long as somebody is signed in. */
export function AppLifecycleEffects() {
  useHeartbeat();
  useVersionReport();
  useSystemThemeWatcher();
  // When the person signs out.
  useEffect(() => forgetRefusedTexts, []);
  useEffect(() => forgetUnstoredTexts, []);
  useAppManualUpdater();
  useUnstoredTextWarning();
  const isWelcomed = useWelcome();
  useRestrictedTimeNotice(isWelcomed);
  return null;
}

function useHeartbeat() {
  useEffect(() => {
    const timer = setInterval(() => AnalyticsService.track('account_heartbeat'), MINUTE);
    return () => clearInterval(timer);
  }, []);
}

function getVersionInfos() {
  const { OS, Version, constants } = Platform;
  return { appVersion: APP_VERSION, platform: { OS, Version: String(Version), constants } };
}

/** Told once, while the text can still be copied. */
function useUnstoredTextWarning() {
  const { translations } = useTranslations();
  const toast = useToast();
  const unstoredTexts = useAtomValue(unstoredTextsAtom);
  const warn = useEffectEvent(() =>
    toast.show({ message: translations['ui.storage_refused'], duration: 6_000 }),
  );
  useEffect(() => {
    if (unstoredTexts.length > 0) warn();
  }, [unstoredTexts]);
}

/** The team sees from it which versions are still in use. What the person changes does not wait for it. */
function useVersionReport() {
  const client = useQueryClient();
  const id = useAuthUserId();
  useEffect(() => {
    ownChanges
      .of(client, { id })
      .mark(getVersionInfos())
      .catch((error: unknown) => reportError('The version could not be told', error));
  }, [client, id]);
}

/**
 * The first start asks for the permissions that the app cannot do without, then introduces the
 * minor mode. True when both are over.
 */
function useWelcome(): boolean {
  const [isOver, setOver] = useState(false);
  const navigation = useScreenNavigation();
  const openRestrictedModeSettings = useOpenRestrictedModeSettings();
  const { requestEssentialPermissions } = useAppPermissions();
  const { showUnasked } = useAsyncModal(RestrictedModeModal);

  async function askPermissions() {
    const key = 'appFirstLaunchCompleted';
    if (await jsonStorage.getData(key)) return;
    // Stored first: whoever leaves the question by closing the app is not asked again.
    await jsonStorage.setData({ key, value: true });
    await requestEssentialPermissions();
  }

  async function introduceRestrictedMode() {
    const key = 'restrictedModeModalShown';
    if (await jsonStorage.getData(key)) return;
    await showUnasked({
      onPressOpenRestrictedMode() {
        // Whoever has to register a PIN first comes back to the page of the mode.
        navigation.navigate('RestrictedMode');
        openRestrictedModeSettings();
      },
    });
    await jsonStorage.setData({ key, value: true });
  }

  const askEverything = useEffectEvent(async () => {
    await askPermissions();
    await introduceRestrictedMode();
  });
  useEffect(() => {
    askEverything().then(
      () => setOver(true),
      // The session has ended, which closes the question.
      () => {},
    );
  }, []);
  return isOver;
}

/** Once for each start, as soon as the service says so: it alone knows the hours. */
function useRestrictedTimeNotice(isAllowed: boolean) {
  const { data } = useRestrictedTime();
  const { showUnasked } = useAsyncModal(RestrictedTimeModal);
  const isTold = useRef(false);
  const isDue = isAllowed && data?.isRestrictedTime === true;

  const blockByRestrictedTime = useEffectEvent(() => {
    if (!isDue || isTold.current) return;
    isTold.current = true;
    void showUnasked({}, { isUrgent: true });
  });
  useEffect(() => blockByRestrictedTime(), [isDue]);
}
