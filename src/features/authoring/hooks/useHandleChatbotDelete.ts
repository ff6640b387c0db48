import { useUpdateChatbotMutation, useDeleteChatbotMutation } from '@/api/chatbots/mutations';
import { useChatbotById, useChatbotThreadCountByChatbotId } from '@/api/chatbots/queries';
import { useAppliedChatbotName } from '@/entities/character/useAppliedChatbotName';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { BasicModal } from '@/ui/dialogs/BasicModal';
import { useGlobalLoading } from '@/ui/dialogs/globalLoading';
import { TypedConfirmModal } from '@/ui/dialogs/TypedConfirmModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';

import { useTellChatbotFailure } from './useTellChatbotFailure';

type Question = { title: string; description: string; conditionText: string };

/**
 * Deletes a character after its owner has typed its name. If others talk with the character, it is
 * hidden instead. If it has the badge of the best characters, it stays.
 */
export function useHandleChatbotDelete({ chatbotId }: { chatbotId: string }) {
  const { translations } = useTranslations();
  const { data: chatbot } = useChatbotById({ chatbotId });
  const { data: threadCount } = useChatbotThreadCountByChatbotId(chatbotId);
  const { getDeletionModalProps } = useAppliedChatbotName(chatbot);
  const remove = useDeleteChatbotMutation();
  const update = useUpdateChatbotMutation();
  const { show: notify } = useAsyncModal(BasicModal);
  const { show: ask } = useAsyncModal(TypedConfirmModal);
  const { coverWhile } = useGlobalLoading();
  const tellFailure = useTellChatbotFailure();

  const confirm = async (question: Question): Promise<boolean> =>
    (await askOrNull(ask({ icon: 'alert-circle', ...question }))) ?? false;

  async function succeeds(removal: () => Promise<unknown>): Promise<boolean> {
    try {
      await coverWhile(removal);
      return true;
    } catch (error) {
      tellFailure(error, translations['common.temporary_error']);
      return false;
    }
  }

  async function hide(name: string, count: number): Promise<boolean> {
    const isSure = await confirm({
      title: translations['delete_character.disabled.title'],
      description: fillPlaceholders(translations['delete_character.disabled.threads.description'], {
        chatbotThreadCount: count,
      }),
      conditionText: name,
    });
    const isHidden =
      isSure && (await succeeds(() => update.mutateAsync({ chatbotId, isHidden: true })));
    if (!isHidden) return false;
    // The person has to read this notice before the screen closes, since the notice would close,
    // too.
    await notify({
      title: translations['hide_character.complete.title'],
      description: translations['hide_character.complete.description'],
      textDescriptionAlign: 'center',
    });
    return true;
  }

  async function deleteForGood(): Promise<boolean> {
    const question = getDeletionModalProps(
      translations['delete_character.title'],
      translations['delete_character.description'],
    );
    return (await confirm(question)) && succeeds(() => remove.mutateAsync({ chatbotId }));
  }

  /** Resolves with true if the character is gone. After a failure, the person knows why. */
  async function handleDeleteWithConfirm(): Promise<boolean> {
    if (!chatbot || threadCount === undefined || remove.isPending) return false;
    if (chatbot.badges?.includes('BEST_CHALLENGE')) {
      await notify({
        title: translations['delete_bestchallenge_character.modal.title'],
        description: translations['delete_bestchallenge_character.modal.description'],
        textDescriptionAlign: 'center',
      });
      return false;
    }
    return threadCount > 0 ? hide(chatbot.name ?? '', threadCount) : deleteForGood();
  }

  return { handleDeleteWithConfirm, isDeleting: remove.isPending };
}
