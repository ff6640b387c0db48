import { useAuthUser } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { useLeaveQuestion } from '@/ui/layout/useLeaveQuestion';

import { useChatbotFormContext } from '../components/ChatbotFormProvider';

/**
 * Asks before the form is left, and forgets its copy then. Gives the way out for who is done.
 * `onGiveUp` runs for who leaves without saving.
 */
export function useLeaveChatbotForm(description: string, onGiveUp?: () => void): () => void {
  const { translations } = useTranslations();
  const { copy } = useChatbotFormContext();
  // In the minor mode a lock stands in place of the form: there is nothing to lose.
  const isLocked = useAuthUser()?.restrictedMode === true;
  return useLeaveQuestion(!isLocked, {
    title: translations['create_character.back_warning.title'],
    description,
    confirmTitle: translations['create_character.back_warning.button'],
    onDiscard() {
      onGiveUp?.();
      return copy.remove();
    },
  });
}
