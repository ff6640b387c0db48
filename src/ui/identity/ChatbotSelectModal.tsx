import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useMyChatbots } from '@/api/chatbots/queries';
import { useAuthUser } from '@/api/session/authState';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
import { ChoiceRow } from '@/ui/controls/ChoiceRow';
import { CloseButton } from '@/ui/controls/CloseButton';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { ModalTitle, ModalWindow } from '@/ui/dialogs/ModalWindow';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ThemedText } from '@/ui/text/ThemedText';
import { PrimitiveColors } from '@/ui/theme/primitiveColors';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';
import { ChatbotIcon } from './ChatbotIcon';
import { UserIcon } from './UserIcon';

type ChatbotSelectModalParams = {
  title?: string;
  /** Selected at the start. Without one it is the person's own profile. */
  defaultChatbotId?: string;
  excludeChatbotId?: string;
  /** Offers the person's own profile first. */
  showUser?: boolean;
  showOnlyPublic?: boolean;
  /** What a person without characters can do. */
  emptyMessage?: string;
};

type ChatbotSelectResult = {
  /** Empty when the person chose their own profile. */
  chatbotId: string;
  chatbot: Chatbot | null;
};

type Props = ChatbotSelectModalParams & AsyncModalProps<ChatbotSelectResult>;

function ChatbotSelectModalBody({
  title: ownTitle,
  defaultChatbotId,
  excludeChatbotId,
  showUser = true,
  showOnlyPublic = false,
  emptyMessage,
  resolveAndHide,
  hide,
}: Props) {
  const { translations } = useTranslations();
  const title = ownTitle ?? translations['app.chatbotSelectModal.defaultTitle'];
  const { tokens } = useAppearance();
  const user = useAuthUser();
  const { data: mine = [], isLoading, error } = useMyChatbots();
  const [selectedId, setSelectedId] = useState(defaultChatbotId ?? '');

  const { showError } = useToast();
  const tellFailure = useEffectEvent(() => {
    if (error) showError(error);
  });
  // Without this, an empty list would mean that the person has no characters.
  useEffect(() => tellFailure(), [error]);

  const offered = mine.filter(
    ({ id, scope }) => id !== excludeChatbotId && (!showOnlyPublic || scope === 'PUBLIC'),
  );
  const finish = () =>
    void resolveAndHide({
      chatbotId: selectedId,
      chatbot: mine.find(({ id }) => id === selectedId) ?? null,
    });

  return (
    <ModalWindow
      placement="flex-end"
      backdropColor={PrimitiveColors.etc.black30}
      onRequestClose={hide}
      onBackdropPress={hide}
    >
      <View style={[styles.card, { backgroundColor: tokens['base-grayscale-background'] }]}>
        <View style={styles.header}>
          <ModalTitle variant="h20" style={styles.title}>
            {title}
          </ModalTitle>
          <CloseButton onPress={hide} />
        </View>
        {isLoading ? (
          <View style={styles.loading}>
            <CustomActivityIndicator loading />
          </View>
        ) : (
          <>
            <ScrollView style={styles.list}>
              <ChoiceGroup label={title} style={styles.choices}>
                {showUser && (
                  <>
                    <ChoiceRow
                      look="frame"
                      isChosen={selectedId === ''}
                      onChoose={() => setSelectedId('')}
                      picture={<UserIcon uid={user?.id} />}
                      title={user?.nickname ?? ''}
                      text={translations['chatbotSelectModal.myProfile']}
                    />
                    <ThemedText variant="h14" style={styles.label}>
                      {translations['chatbotSelectModal.myCharacter']}
                    </ThemedText>
                  </>
                )}
                {offered.map(({ id, name, creatorName }) => (
                  <ChoiceRow
                    key={id}
                    look="frame"
                    isChosen={id === selectedId}
                    onChoose={() => setSelectedId(id)}
                    picture={<ChatbotIcon chatbotId={id} size={60} />}
                    title={name ?? ''}
                    text={creatorName && `${fixedTexts.names.by} ${creatorName}`}
                  />
                ))}
                {offered.length === 0 && (
                  <ThemedText
                    variant="p14"
                    color={tokens['text-grayscale-tertiary']}
                    style={styles.empty}
                  >
                    {translations['chatbotSelectModal.emptyMessage']}
                    {'\n'}
                    {emptyMessage ?? translations['app.chatbotSelectModal.defaultEmptyMessage']}
                  </ThemedText>
                )}
              </ChoiceGroup>
            </ScrollView>
            <Button onPress={finish}>{translations['chatbotSelectModal.selectComplete']}</Button>
          </>
        )}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    maxHeight: '100%',
    gap: 20,
    padding: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
  loading: { height: 150 },
  list: { height: 400 },
  choices: { gap: 10 },
  label: { marginTop: 22 },
  empty: { marginTop: 30, textAlign: 'center' },
});

/** Asks who speaks: one of the person's own characters, or the person. */
export const ChatbotSelectModal = createAsyncModal<ChatbotSelectModalParams, ChatbotSelectResult>(
  'ChatbotSelectModal',
  ChatbotSelectModalBody,
);
