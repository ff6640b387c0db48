import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useChatModes } from '@/api/chat-modes/queries';
import { useListenMyPoint } from '@/api/points/queries';
import type { ThreadSettings } from '@/api/threads/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { ModalCard } from '@/ui/dialogs/ModalCard';
import { ModalHeader } from '@/ui/dialogs/ModalHeader';
import { AnnouncedBox } from '@/ui/layout/AnnouncedBox';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { silenceSentence } from '@/ui/toasts/errorSentence';

import { useThreadSettingSelector } from '../hooks/useThreadSettingSelector';
import { modeToBeginWith } from '../modeToBeginWith';
import { ModeListItem } from './ModeListItem';

type StoryModeModalParams = {
  /** Without a mode, the dialog suggests one. */
  initialChatSetting: ThreadSettings;
  chatbotThreadId: string;
};

function StoryModeModalBody({
  initialChatSetting,
  chatbotThreadId,
  resolveAndHide,
  hide,
}: StoryModeModalParams & AsyncModalProps<string>) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const { data: modes, error, isFetching, refetch } = useChatModes();
  const { handleUpdateSelectedThreadSetting, isSaving } = useThreadSettingSelector({
    threadId: chatbotThreadId,
  });
  const { data: point } = useListenMyPoint();
  const [chosen, setChatSetting] = useState(initialChatSetting);
  const chatSetting = {
    ...chosen,
    modeId: chosen.modeId ?? modeToBeginWith(modes ?? [], point?.amount),
  };
  const canSave = modes?.some(({ id, disabled }) => id === chatSetting.modeId && !disabled);

  async function save() {
    await handleUpdateSelectedThreadSetting({ threadSettings: chatSetting });
    resolveAndHide(chatSetting.modeId);
  }

  return (
    <ModalCard
      width="88%"
      onRequestClose={hide}
      style={styles.card}
      footer={
        <Button type="bg" color={canSave ? 'primary' : 'gray'} disabled={!canSave} onPress={save}>
          {translations.complete}
        </Button>
      }
    >
      <ModalHeader
        title={translations['chatbotthreadmodemodal.header.title']}
        titlePosition="center"
        onClose={hide}
      />
      <ThemedText variant="Bd13" color={tokens['text-grayscale-tertiary']} style={styles.centred}>
        {translations['chatbotthreadmodemodal.modeischangablelabel']}
      </ThemedText>
      <CustomActivityIndicator
        loading={!modes && isFetching}
        absoluteFill={false}
        style={styles.loading}
      />
      {!modes && !isFetching && (
        <AnnouncedBox role="alert" style={styles.failure}>
          <ThemedText variant="Bd14" style={styles.centred}>
            {silenceSentence(error, translations) ?? translations['ui.load_failed']}
          </ThemedText>
          <Button size="M" type="stroke" color="primary" onPress={() => refetch()}>
            {translations['ui.retry']}
          </Button>
        </AnnouncedBox>
      )}
      {modes && (
        <ChoiceGroup label={translations['chatbotthreadmodemodal.header.title']}>
          {modes.map((mode) => (
            <ModeListItem
              key={mode.id}
              mode={mode}
              chatSetting={chatSetting}
              onPress={setChatSetting}
              accessoryRight={
                mode.disabled && (
                  <Chip
                    status="off"
                    label={translations['chatbotthreadmodemodal.modeTemporarilyDisabled']}
                  />
                )
              }
            />
          ))}
        </ChoiceGroup>
      )}
      <CustomActivityIndicator loading={isSaving} />
    </ModalCard>
  );
}

/**
 * Asks how the character should answer, and for how much jam. Saves the mode, and resolves with its
 * id.
 */
export const StoryModeModal = createAsyncModal<StoryModeModalParams, string>(
  'StoryModeModal',
  StoryModeModalBody,
);

const styles = StyleSheet.create({
  card: { gap: 12, paddingTop: 28 },
  centred: { textAlign: 'center' },
  loading: { minHeight: 200 },
  failure: { alignItems: 'center', justifyContent: 'center', gap: 16, minHeight: 200 },
});
