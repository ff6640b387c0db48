import { useSetAtom } from 'jotai';
import { use } from 'react';

import { SessionEnded } from '@/api/client/ApiError';
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceContext, withRoomAppearance } from '@/ui/theme/useAppearance';

import { errorSentence, silenceSentence } from './errorSentence';
import { type ToastOptions, toastSlot } from './toastSlots';
import { markAsTold } from './toldErrors';

export function useToast() {
  const { translations } = useTranslations();
  const room = use(AppearanceContext);
  const fill = useSetAtom(toastSlot.show);
  const show = (options: ToastOptions) =>
    fill({ ...options, ...withRoomAppearance(options, room) });
  const reset = useSetAtom(toastSlot.clear);
  return {
    /** Replaces the toast that is shown. */
    show,
    reset,
    /**
     * Shows an error as a sentence in the person's language: that of the caller, unless no answer
     * came.
     */
    showError(error: unknown, options?: Partial<ToastOptions>) {
      markAsTold(error);
      if (error instanceof SessionEnded) return;
      const message =
        silenceSentence(error, translations) ??
        options?.message ??
        errorSentence(error, translations);
      show({ status: 'error', ...options, message });
    },
  };
}
