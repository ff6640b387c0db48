/*
 * Lets a person choose a mode for a room and saves the choice in the settings of the room. A press
 * on a row changes only the local selection. The button at the bottom then asks obstacleTo whether
 * the person may use the mode, and either explains the obstacle or saves and closes. The switch
 * for adult talk and the customize button write to the room at once, without waiting for that
 * button. The caller learns from the result which way the modal was finished.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GlobalChatbotInstruction } from '@/api/chat-modes/formerModes';
import { useAuthUser } from '@/api/session/authState';
import { useIdentification } from '@/api/session/useIdentification';
import type { ThreadSettings } from '@/api/threads/contract';
import { useUpdateChatbotThreadMutation } from '@/api/threads/mutations';
import { useChatbotThread } from '@/api/threads/queries';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
import { nameKey, toIntimacyLevel } from '@/ui/controls/intimacyLevels';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { Touchable } from '@/ui/controls/Touchable';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { BasicModal } from '@/ui/dialogs/BasicModal';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { ModalCard } from '@/ui/dialogs/ModalCard';
import { ModalTitle } from '@/ui/dialogs/ModalWindow';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useToast } from '@/ui/toasts/useToast';

import { obstacleTo } from './rules';
import { type ModeNote, ThreadModeListItem } from './ThreadModeListItem';

/**
 * This and the next constant are compared with the mode field, but UNSTEADY_MODE_ID is compared
 * with the id.
 */
const CUSTOM_MODE = '5jam-sonnet-v2';
const ADULT_CHOICE_MODE = '10jam-story-pro';
const UNSTEADY_MODE_ID = 'GLOBAL_CHATBOT_INSTRUCTIONS_10JAM_SONNET';

type ChatbotThreadModeModalParams = {
  threadModes: readonly GlobalChatbotInstruction[];
  /**
   * Without it, the custom mode counts as selected, with an empty id. It isn't a priority mode, so
   * the second group starts open.
   */
  initialModeInfo?: GlobalChatbotInstruction;
  chatbotThreadId: string;
};

function ChatbotThreadModeModalBody({
  threadModes,
  initialModeInfo = { id: '', mode: CUSTOM_MODE },
  chatbotThreadId,
  resolveAndHide,
  hide,
}: ChatbotThreadModeModalParams & AsyncModalProps<{ type: 'save' | 'changeMode' }>) {
  const { translations: texts, appLanguage } = useTranslations();
  const user = useAuthUser();
  const { isAdult, handleIdentify } = useIdentification();
  const { data: thread } = useChatbotThread(chatbotThreadId);
  const { mutateAsync: updateThread } = useUpdateChatbotThreadMutation();
  const { show: showNotice } = useAsyncModal(BasicModal);
  const confirm = useConfirm();
  const toast = useToast();
  // Holds the whole mode, not just its name, because saving needs its minimums and its title.
  const [selected, setSelected] = useState(initialModeInfo);
  // Starts open if the selected mode belongs to the second group, since its row would otherwise be
  // hidden.
  const [isRestOpen, setRestOpen] = useState(!initialModeInfo.isPriority);
  // Until the room has loaded, level and score count as 0, so a mode with a minimum above 0 is
  // refused to anyone outside the team.
  const { intimacyLevel = 0, intimacyScore = 0, threadSettings } = thread ?? {};

  // The selection may be a mode that isn't in the list, such as the default one. The button stays
  // disabled until a listed mode is selected.
  const canSave = threadModes.some(({ mode }) => mode === selected.mode);
  // The custom mode must be selected, and also be listed and not paused in the language of the
  // app.
  const canCustomize =
    selected.mode === CUSTOM_MODE &&
    threadModes.some(
      ({ mode, disabledLanguageCodes }) =>
        mode === CUSTOM_MODE && !disabledLanguageCodes?.includes(appLanguage),
    );

  const tell = ({ title, description }: Partial<ModeNote>) => showNotice({ title, description });
  // Sends the known settings with the changes on top. With the changes alone, the request would
  // lack the other settings: saving a modeId would leave out isNSFWEnabled.
  const saveSettings = (changes: ThreadSettings) =>
    updateThread({ chatbotThreadId, data: { threadSettings: { ...threadSettings, ...changes } } });

  // For one mode, the notice comes first, and the row is marked only after its promise has
  // resolved.
  async function select(mode: GlobalChatbotInstruction) {
    if (mode.id === UNSTEADY_MODE_ID) {
      await tell({
        title: texts['chatbotthreadmodemodal.10jam.alert.title'],
        description: fillPlaceholders(texts['chatbotthreadmodemodal.10jam.alert.desc'], {
          modeName: texts['app.roulette.reward.10JAM'],
          conceptThread: texts['threadfloatingbutton.conceptthreadoptionlabel'],
        }),
      });
    }
    setSelected(mode);
  }

  async function askForIdentity() {
    const isSure = await confirm({
      title: texts['chatbotthreadmodemodal.identityalerttitle'],
      confirmTitle: texts['chatbotthreadmodemodal.identitybtnlabel'],
      cancelTitle: texts['chatbotthreadmodemodal.identitycancelbtnlabel'],
    });
    if (!isSure) return;
    // This modal is hidden before the identification starts. The mode isn't saved, so the person
    // has to choose again afterwards.
    hide();
    await handleIdentify();
  }

  async function save() {
    // Worked out before the switch because the notices for both level and score use it.
    const levelName = texts[nameKey(toIntimacyLevel(selected.minimumIntimacyLevel))];
    // obstacleTo returns the first obstacle only. Someone with an unknown age and a low level is
    // asked for the identity first, and hears of the level on a later attempt.
    switch (obstacleTo(selected, user, { intimacyLevel, intimacyScore })) {
      case 'signedOut':
        return;
      case 'unidentified':
        return askForIdentity();
      case 'minor':
        return void tell({ title: texts['chatbotthreadmodemodal.adultmodealert'] });
      case 'level':
        return void tell({
          title: `${levelName} ${texts['chatbotthreadmodemodal.minimumintimacylevellabel']}`,
        });
      case 'score':
        return void tell({
          title: `${selected.title} ${texts['chatbotthreadmodemodal.selectmodealerttitle']}`,
          description: fillPlaceholders(texts['chatbotthreadmodemodal.selectmodealertdesc'], {
            modename: selected.title ?? '',
            intimacylevel: levelName,
          }),
        });
      case null:
        // The modeId of a room is the mode field, not the id of the instruction. The modal closes
        // after the update, so it stays open if the update fails.
        await saveSettings({ modeId: selected.mode });
        resolveAndHide({ type: 'save' });
    }
  }

  // Enables toppings but doesn't save the selected mode. The result changeMode lets the caller
  // tell this from a plain save.
  async function customize() {
    await updateThread({ chatbotThreadId, data: { isToppingEnabled: true } });
    resolveAndHide({ type: 'changeMode' });
  }

  // Anyone may turn it off, but only an adult may turn it on. The switch shows the saved setting,
  // so a refusal has nothing to undo.
  function allowAdultTalk(isNSFWEnabled: boolean) {
    if (!isNSFWEnabled || isAdult) return saveSettings({ isNSFWEnabled });
    return toast.show({
      message: texts['app.forYouSetting.r18characters.toast'],
      status: 'error',
    });
  }

  // The row is marked by the mode field while the key is the id, so two entries with the same mode
  // would both look selected.
  const rowOf = (mode: GlobalChatbotInstruction) => (
    <ThreadModeListItem
      key={mode.id}
      mode={mode}
      selectedMode={selected.mode}
      intimacyLevel={intimacyLevel}
      intimacyScore={intimacyScore}
      setSelectedMode={select}
      onShowNote={tell}
    />
  );
  // A mode without the field isPriority belongs here too, so each mode is in exactly one of the
  // two groups.
  const rest = threadModes.filter(({ isPriority }) => !isPriority);

  return (
    <ModalCard
      width="88%"
      onRequestClose={hide}
      style={styles.card}
      footer={
        <Button type="bg" color={canSave ? 'primary' : 'gray'} disabled={!canSave} onPress={save}>
          {texts.complete}
        </Button>
      }
    >
      <ModalTitle variant="h16">{texts['chatbotthreadmodemodal.header.title']}</ModalTitle>
      <ThemedText variant="p13">{texts['chatbotthreadmodemodal.modeischangablelabel']}</ThemedText>
      <View style={styles.heading}>
        <ThemedText variant="h14">{texts['chatbotthreadmodemodal.modeTitle.story']}</ThemedText>
        {canCustomize && (
          <Button size="S" type="stroke" color="primary" startIconName="swap" onPress={customize}>
            {texts['app.chatTopping.modal.header.title']}
          </Button>
        )}
      </View>
      <ChoiceGroup label={texts['chatbotthreadmodemodal.modeTitle.story']}>
        {threadModes.filter(({ isPriority }) => isPriority).map(rowOf)}
      </ChoiceGroup>
      {selected.mode === ADULT_CHOICE_MODE && (
        <SwitchRow
          picture={<SvgIcon name="setting-adjust" size={20} />}
          title={texts['chatModeSelector.modal.nsfw']}
          value={threadSettings?.isNSFWEnabled}
          onChange={allowAdultTalk}
        />
      )}
      {rest.length > 0 && (
        <Touchable
          aria-expanded={isRestOpen}
          onPress={() => setRestOpen(!isRestOpen)}
          style={styles.heading}
        >
          <ThemedText variant="h14">{texts['chatbotthreadmodemodal.modeTitle.etc']}</ThemedText>
          <SvgIcon name={isRestOpen ? 'chevron-down' : 'chevron-right'} size={16} />
        </Touchable>
      )}
      {isRestOpen && (
        <ChoiceGroup label={texts['chatbotthreadmodemodal.modeTitle.etc']}>
          {rest.map(rowOf)}
        </ChoiceGroup>
      )}
    </ModalCard>
  );
}

/** The choice between the former modes. The service has none of them any more, so no room opens it. */
export const ChatbotThreadModeModal = createAsyncModal<
  ChatbotThreadModeModalParams,
  { type: 'save' | 'changeMode' }
>('ChatbotThreadModeModal', ChatbotThreadModeModalBody);

const styles = StyleSheet.create({
  card: { gap: 12, paddingTop: 28 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});
