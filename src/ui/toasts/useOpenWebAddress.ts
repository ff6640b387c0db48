import { useTranslations } from '@/i18n/useTranslations';
import { openWebAddress } from '@/platform/openWebAddress';

import { useToast } from './useToast';

/** For a press: opens a page in the phone's browser, or says that it could not. */
export function useOpenWebAddress() {
  const { translations } = useTranslations();
  const toast = useToast();
  return async (address: string) => {
    if (await openWebAddress(address)) return;
    toast.show({ message: translations['ui.link_failed'], status: 'error' });
  };
}
