import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { useToast } from '@/ui/toasts/useToast';

export function useCheckedInToast() {
  const { translations } = useTranslations();
  const toast = useToast();

  const showAlready = (what: 'check-in' | 'roulette') => (duration: string | null) =>
    toast.show({
      message: duration
        ? fillPlaceholders(translations[`app.${what}.already`], { duration })
        : translations[`app.${what}.already.fallback`],
      status: 'error',
    });

  return {
    showAlreadyCheckedInToast: showAlready('check-in'),
    showAlreadySpunToast: showAlready('roulette'),
    showCheckInCompletedToast: () =>
      toast.show({ message: translations['app.check-in.completed'] }),
  };
}
