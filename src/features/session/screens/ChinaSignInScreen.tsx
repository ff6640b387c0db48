import { useQueryClient } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';

import { isMissing } from '@/api/client/ApiError';
import { whenOnline } from '@/api/client/isOnline';
import { sessionHasEnded } from '@/api/session/endSession';
import { signIn, signInStageAtom } from '@/api/session/signIn';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import type { AnalyticsEvents } from '@/platform/analyticsEvents';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { exitApp } from '@/platform/exitApp';
import { reportError } from '@/platform/reportError';
import { jsonStorage } from '@/platform/useStorage';
import { AgreeModal } from '@/ui/dialogs/AgreeModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';

import { ConsentPage } from '../components/ConsentPage';
import { SigningIn } from '../components/SigningIn';

const CONSENT_KEY = 'cnAlreadyTosAgreed';

type Step = AnalyticsEvents['client_start'];

/** Reports each step from the first screen to the chats. */
const track = (step: Step) => AnalyticsService.track('client_start', step);

function failureOf(error: unknown): Step {
  const { code, message } = (error ?? {}) as { code?: string; message?: string };
  return {
    client_event_id: '000008',
    client_event_name: 'account_login_fail',
    client_event_fail_code: code || 'UNKNOWN_ERROR_CODE',
    client_event_fail_msg: message || JSON.stringify(error, null, 2) || 'UNKNOWN_ERROR',
  };
}

/**
 * Asks for consent once, and signs the person in. As soon as somebody is signed in, the app
 * replaces this screen.
 */
export function ChinaSignInScreen() {
  const queryClient = useQueryClient();
  const stage = useAtomValue(signInStageAtom);
  const { translations } = useTranslations();
  const { show: askToAgree } = useAsyncModal(AgreeModal);
  const [hasAgreed, setAgreed] = useState<boolean>();

  function begin({ isByItself = false } = {}) {
    setAgreed(true);
    signIn(queryClient, {
      sdkStarted() {
        track({ client_event_id: '000004', client_event_name: 'tos_agree' });
        void jsonStorage.setData({ key: CONSENT_KEY, value: 'true' });
      },
      answered: () => track({ client_event_id: '000007', client_event_name: 'sdk_login_success' }),
    }).catch((error: unknown) => {
      reportError('The sign-in failed', error);
      track(failureOf(error));
      // The earlier account is gone, so the publisher has to ask for another one.
      if (isByItself && isMissing(error)) begin();
    });
  }

  async function reject() {
    track({ client_event_id: '000005', client_event_name: 'tos_reject' });
    const { title, description, confirm, back } = fixedTexts.leaving;
    const isLeaving = await askOrNull(
      askToAgree({
        title,
        desc: description,
        buttonTitle: confirm,
        cancelButtonTitle: back,
        showCancelButton: true,
        showCloseButton: false,
      }),
    );
    if (isLeaving) exitApp();
  }

  const appear = useEffectEvent((isKnown: boolean) => {
    setAgreed(isKnown);
    // If the sign-in at the start of the app has failed, only the button begins another one, or
    // `goOn` when there is a network again.
    if (isKnown && stage === 'idle') begin({ isByItself: true });
  });
  useEffect(() => {
    async function checkAlreadyAgreed() {
      await sessionHasEnded();
      appear((await jsonStorage.getData(CONSENT_KEY)) === 'true');
    }
    track({ client_event_id: '000003', client_event_name: 'tos_ui' });
    void checkAlreadyAgreed();
  }, []);

  const goOn = useEffectEvent(() => begin({ isByItself: true }));
  const isWaiting = hasAgreed === true && stage === 'offline';
  useEffect(() => (isWaiting ? whenOnline(() => goOn()) : undefined), [isWaiting]);

  const failures: Partial<Record<typeof stage, string>> = {
    failed: translations['ui.sign_in_failed'],
    offline: translations['ui.no_connection'],
    closed: translations['ui.sign_in_closed'],
    turnedAway: translations['ui.sign_in_again'],
  };

  const asksToSignIn = stage === 'closed' || stage === 'turnedAway';

  return (
    <AppearanceSafeArea testID="sign-in">
      {hasAgreed === false ? (
        <ConsentPage onAgree={() => begin()} onReject={reject} />
      ) : (
        <SigningIn
          failure={failures[stage]}
          note={stage === 'overdue' ? translations['ui.sign_in_slow'] : undefined}
          retryTitle={translations[asksToSignIn ? 'ui.sign_in' : 'ui.retry']}
          onRetry={stage === 'running' || stage === 'idle' ? undefined : () => begin()}
        />
      )}
    </AppearanceSafeArea>
  );
}
