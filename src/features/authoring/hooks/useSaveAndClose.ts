import { useUpdateChatbotMutation } from '@/api/chatbots/mutations';
import type { ChatbotUpdate } from '@/api/chatbots/requests';
import { useTranslations } from '@/i18n/useTranslations';
import { useCoveredSave } from '@/ui/dialogs/useCoveredSave';
import { useLeaveQuestion } from '@/ui/dialogs/useLeaveQuestion';

import { useTellChatbotFailure } from './useTellChatbotFailure';

/**
 * Changes fields of a character. The screen closes once the service has taken them, and not before;
 * who leaves it with unsaved work is asked.
 */
export function useSaveAndClose(chatbotId: string, hasUnsavedWork: boolean) {
  const { translations } = useTranslations();
  const { saveCovered, mayBeSaved } = useCoveredSave();
  const close = useLeaveQuestion(hasUnsavedWork, { mayBeSaved });
  const tellFailure = useTellChatbotFailure();
  const { mutateAsync: update } = useUpdateChatbotMutation();

  return async (fields: ChatbotUpdate) => {
    try {
      await saveCovered(() => update({ chatbotId, ...fields }));
    } catch (error) {
      tellFailure(error, translations['create_character.submitting.error']);
      throw error;
    }
    close();
  };
}
