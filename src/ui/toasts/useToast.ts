import { useSetAtom } from 'jotai';

import { useTranslations } from '@/i18n/useTranslations';

import { errorSentence } from './errorSentence';
import { type ToastOptions, toastSlot } from './toastSlots';

export function useToast() {
  const { translations } = useTranslations();
  const show = useSetAtom(toastSlot.show);
  const reset = useSetAtom(toastSlot.clear);
  return {
    /** Takes the place of the toast that is shown. */
    show,
    reset,
    /** Tells a failure in the person's words. */
    showError: (error: unknown, options?: Partial<ToastOptions>) =>
      show({ message: errorSentence(error, translations), status: 'error', ...options }),
  };
}
