import { useAuthUser } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { BasicModal } from '@/ui/dialogs/BasicModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useLeaveQuestion } from '@/ui/dialogs/useLeaveQuestion';

import { useChatbotFormContext } from '../components/ChatbotFormProvider';

/**
 * Asks before the form is left, and forgets its copy then. Gives the way out for who is done.
 * `onGiveUp` runs for who leaves without saving.
 */
export function useLeaveChatbotForm(description: string, onGiveUp?: () => void): () => void {
  const { translations } = useTranslations();
  const { kept, mayBeSaved } = useChatbotFormContext();
  const { show } = useAsyncModal(BasicModal);
  // In the minor mode a lock stands in place of the form: there is nothing to lose.
  const isLocked = useAuthUser()?.restrictedMode === true;

  async function ask(): Promise<boolean> {
    let isSure = false;
    const question = {
      title: translations['create_character.back_warning.title'],
      description: mayBeSaved ? translations['ui.may_be_saved'] : description,
      textDescriptionAlign: 'center',
      confirmButtonTitle: translations['create_character.back_warning.button'],
      showCancelButton: true,
      onAgree() {
        isSure = true;
      },
    } as const;
    await askOrNull(show(question));
    return isSure;
  }

  return useLeaveQuestion(!isLocked, {
    ask,
    async onDiscard() {
      await kept.forget();
      onGiveUp?.();
    },
  });
}
