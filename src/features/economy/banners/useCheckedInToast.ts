import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { useToast } from '@/ui/toasts/useToast';

export function useCheckedInToast() {
  const { translations } = useTranslations();
  const toast = useToast();
  return {
    showAlreadyCheckedInToast: (duration: string | null) =>
      toast.show({
        message: duration
          ? fillPlaceholders(translations['app.check-in.already'], { duration })
          : translations['app.check-in.already.fallback'],
        status: 'error',
      }),
    showCheckInCompletedToast: () =>
      toast.show({ message: translations['app.check-in.completed'] }),
  };
}
