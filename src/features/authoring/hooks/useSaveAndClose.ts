import { useUpdateChatbotMutation } from '@/api/chatbots/mutations';
import type { ChatbotUpdate } from '@/api/chatbots/requests';
import { useTranslations } from '@/i18n/useTranslations';
import { useGlobalLoading } from '@/ui/dialogs/globalLoading';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { useTellChatbotFailure } from './useTellChatbotFailure';

/** Changes fields of a character. The screen closes once the service has taken them, and not before. */
export function useSaveAndClose(chatbotId: string) {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { coverWhile } = useGlobalLoading();
  const tellFailure = useTellChatbotFailure();
  const { mutateAsync: update } = useUpdateChatbotMutation();

  return async (fields: ChatbotUpdate) => {
    try {
      await coverWhile(() => update({ chatbotId, ...fields }));
    } catch (error) {
      tellFailure(error, translations['create_character.submitting.error']);
      throw error;
    }
    navigation.goBack();
  };
}
