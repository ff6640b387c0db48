import { useTranslations } from '@/i18n/useTranslations';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import { CharacterOptionsModal } from '../components/CharacterOptionsModal';
import { CharacterTipModal } from '../components/CharacterTipModal';
import { ChatbotFormPage, HeaderAction } from '../components/ChatbotFormPage';
import { useChatbotFormContext } from '../components/ChatbotFormProvider';
import { WithCreateInitialization } from '../components/WithCreateInitialization';
import { createFromForm } from '../form/saveChatbot';
import { useCreationEvents } from '../hooks/useCreationEvents';
import { useCreationLeftovers } from '../hooks/useCreationLeftovers';
import { useLeaveChatbotForm } from '../hooks/useLeaveChatbotForm';
import { useSaveChatbot } from '../hooks/useSaveChatbot';
import { useTempSave } from '../hooks/useTempSave';

/** Makes a new character. */
export function ChatbotCreateScreen() {
  return (
    <WithCreateInitialization>
      <NewChatbotForm />
    </WithCreateInitialization>
  );
}

function NewChatbotForm() {
  const { selectedHashtags } = useScreenParams('ChatbotCreate') ?? {};
  const { translations } = useTranslations();
  const { show: choose } = useAsyncModal(CharacterOptionsModal);
  const { show: showTips } = useAsyncModal(CharacterTipModal);
  const { handleTempSave, handleResetTempSave, resetTempSave } = useTempSave();
  const saveChatbot = useSaveChatbot();
  const { form } = useChatbotFormContext();
  const { clearTwins, giveUp } = useCreationLeftovers();
  const leave = useLeaveChatbotForm(
    translations['create_character.back_warning.description'],
    () => void giveUp(form.getValues('creation')),
  );
  useCreationEvents({ isNew: true });

  async function handleUploadChatbot() {
    await saveChatbot(createFromForm, translations['create_character.submitting.error']);
    void clearTwins(form.getValues('creation'));
    await resetTempSave();
    leave();
  }

  async function openMenu() {
    const answer = await choose({
      item1: translations['chartipmodal.header'],
      item2: translations.initialize,
    });
    if (answer === 'item1') void showTips();
    if (answer === 'item2') void handleResetTempSave();
  }

  return (
    <ChatbotFormPage
      actions={
        <>
          <HeaderAction title={translations['more.btn.label']} onPress={openMenu} />
          <HeaderAction
            title={translations['create_character.temp_save.complete_button.title']}
            onPress={handleTempSave}
            isMain
          />
        </>
      }
      buttonText={translations.complete}
      selectedHashtags={selectedHashtags}
      handleUploadChatbot={handleUploadChatbot}
    />
  );
}
