import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import { CharacterOptionsModal } from '../components/CharacterOptionsModal';
import { ChatbotFormPage, HeaderAction } from '../components/ChatbotFormPage';
import { useChatbotFormContext } from '../components/ChatbotFormProvider';
import { WithEditInitialization } from '../components/WithEditInitialization';
import { updateFromForm } from '../form/saveChatbot';
import { useCreationEvents } from '../hooks/useCreationEvents';
import { useHandleChatbotDelete } from '../hooks/useHandleChatbotDelete';
import { useLeaveChatbotForm } from '../hooks/useLeaveChatbotForm';
import { useSaveChatbot } from '../hooks/useSaveChatbot';

/** Edits or deletes a character of the person. */
export function ChatbotEditScreen() {
  const { chatbotId } = useScreenParams('ChatbotEdit');
  return (
    <WithEditInitialization chatbotId={chatbotId}>
      <StoredChatbotForm />
    </WithEditInitialization>
  );
}

function StoredChatbotForm() {
  const { chatbotId, selectedHashtags, wanted } = useScreenParams('ChatbotEdit');
  const { translations } = useTranslations();
  const { kept, drop } = useChatbotFormContext();
  const { show: choose } = useAsyncModal(CharacterOptionsModal);
  const { handleDeleteWithConfirm, isDeleting } = useHandleChatbotDelete({ chatbotId });
  const saveChatbot = useSaveChatbot();
  const leave = useLeaveChatbotForm(translations['create_character.edit_back_warning.description']);
  useCreationEvents({ isNew: false });

  async function finish() {
    await kept.forget();
    leave();
  }

  async function handleUploadChatbot() {
    await saveChatbot(async (steps) => {
      const { chattingCode, ...data } = await updateFromForm(steps, chatbotId);
      AnalyticsService.track('ChatbotEditSuccess', { chatbotId, data });
    }, translations['common.temporary_error']);
    await finish();
  }

  async function openMenu() {
    if (isDeleting) return;
    const answer = await choose({
      item1: translations['delete_character.title'],
      item2: translations.cancel,
    });
    if (answer === 'item1' && (await handleDeleteWithConfirm())) await finish();
  }

  return (
    <ChatbotFormPage
      actions={<HeaderAction title={translations['more.btn.label']} onPress={openMenu} />}
      buttonText={translations['edit_character.submit_button']}
      selectedHashtags={selectedHashtags}
      opensAt={wanted}
      onDrop={() => drop()}
      handleUploadChatbot={handleUploadChatbot}
    />
  );
}
