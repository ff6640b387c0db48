import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { useToast } from '@/ui/toasts/useToast';

/** Says that chats are gone. The sentence has a place for a name, which stays empty. */
export function useTellDeletion() {
  const { translations } = useTranslations();
  const toast = useToast();
  return () => {
    const sentence = fillPlaceholders(translations['delete_chat.success'], { chatbotName: '' });
    toast.show({ message: sentence.replace(/\s+/g, ' ').trim() });
  };
}
