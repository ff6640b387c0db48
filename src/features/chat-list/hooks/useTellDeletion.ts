import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { useToast } from '@/ui/toasts/useToast';

/**
 * Shows that chats were deleted. The sentence for one chat has a place for a name, which stays
 * empty.
 */
export function useTellDeletion() {
  const { translations } = useTranslations();
  const toast = useToast();
  return (count = 1) => {
    const sentence =
      count === 1
        ? fillPlaceholders(translations['delete_chat.success'], { chatbotName: '' })
        : fillPlaceholders(translations['ui.chat_list.deleted'], { count });
    toast.show({ message: sentence.replace(/\s+/g, ' ').trim() });
  };
}
