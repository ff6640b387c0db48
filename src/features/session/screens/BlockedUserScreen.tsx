import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';

export function BlockedUserScreen() {
  const { translations } = useTranslations();
  return <ThemedText role="alert">{translations['ui.sign_in_failed']}</ThemedText>;
}
