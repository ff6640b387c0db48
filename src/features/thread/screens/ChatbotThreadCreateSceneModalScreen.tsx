import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCreateChatbotMessageMutation } from '@/api/messages/mutations';
import { useComposer, useComposerText } from '@/api/messages/useComposer';
import { useCreateThreadTypingMessage } from '@/api/messages/useCreateThreadTypingMessage';
import { useMessageRoad } from '@/api/messages/useMessageRoad';
import type { ChatbotThread } from '@/api/threads/contract';
import { useChatbotThread } from '@/api/threads/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { situationLimit } from '@/ui/chat/messageLimit';
import { growingField } from '@/ui/controls/growingField';
import { Input } from '@/ui/controls/Input';
import { LengthCounter } from '@/ui/controls/LengthCounter';
import { useTextLimit } from '@/ui/controls/useTextLimit';
import { useLeaveQuestion } from '@/ui/dialogs/useLeaveQuestion';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CompleteAction } from '@/ui/layout/CompleteAction';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { FormScroll } from '@/ui/layout/FormScroll';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { AppearanceContext, useAppearance } from '@/ui/theme/useAppearance';

import { useThreadSettingActions } from '../hooks/useThreadSettingActions';

/** Describes what is going on in a room: the character takes it up in the next reply. */
export function ChatbotThreadCreateSceneModalScreen() {
  const { threadId } = useScreenParams('ChatbotThreadCreateSceneModal');
  const { data: thread } = useChatbotThread(threadId);
  return (
    <AppearanceContext value={{ inheritThreadTheme: true, threadType: thread?.type }}>
      <SituationForm threadId={threadId} thread={thread} />
    </AppearanceContext>
  );
}

type SituationFormProps = {
  threadId: string;
  /** Undefined while it is loading. */
  thread: ChatbotThread | undefined;
};

function SituationForm({ threadId, thread }: SituationFormProps) {
  const { translations, appLanguage } = useTranslations();
  const { tokens } = useAppearance();
  // Stored with every letter, as in a room: the app may be closed meanwhile.
  const place = `situation-${threadId}`;
  const draft = useComposer(place);
  const road = useMessageRoad();
  const text = useComposerText(place);
  const limit = useTextLimit(situationLimit);
  const { modeId, isModeMissing, handleShowModeSelector } = useThreadSettingActions({ threadId });
  const { mutateAsync: createMessage, isPending: isSending } = useCreateChatbotMessageMutation();
  const { handleChangeText: writeInRoom } = useCreateThreadTypingMessage();
  // Without a connection the sending takes long. Whoever leaves meanwhile loses nothing.
  const leave = useLeaveQuestion(!isSending, {
    cancelTitle: translations['app.scene.continue'],
    onDiscard() {
      draft.write('');
      void road.giveUp(threadId);
    },
  });
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const isTooLong = text.length > limit;
  const canSend = thread !== undefined && text !== '' && !isTooLong && !isSending;

  async function send() {
    if (!thread) return;
    if (!modeId || isModeMissing) return handleShowModeSelector();
    const stopUsing = draft.use();
    const endDraft = () => {
      // Whoever has left meanwhile may be writing the next one by now.
      if (draft.getText() === text) draft.write('');
      stopUsing();
    };
    try {
      await createMessage({
        message: text,
        type: 'environment',
        chatbotThreadId: threadId,
        chatbotId: thread.chatbotId ?? '',
        userChatbotId: thread.userChatbotId ?? '',
        modelType: modeId,
        photoUrls: [],
        languageCode: appLanguage,
        threadType: thread.type ?? 'STORY',
        intimacyLevel: thread.intimacyLevel ?? 1,
      });
    } catch (error) {
      if (isOpen.current) {
        stopUsing();
      } else {
        writeInRoom({ threadId, text });
        endDraft();
      }
      throw error;
    }
    endDraft();
    if (isOpen.current) leave();
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['app.ChatbotScriptCreateScreen.title']}
        leftComponent={<BackButton />}
        rightComponent={<CompleteAction onPress={send} isReady={canSend} disabled={!canSend} />}
      />
      <FormScroll contentContainerStyle={styles.page}>
        <View>
          <Input
            multiline
            autoFocus
            placeholder={translations['app.ChatbotGeneratedScriptScreen.script.placeholder']}
            value={text}
            onChangeText={(typed) => draft.write(typed)}
            disabled={isSending}
            status={isTooLong ? 'danger' : 'basic'}
            containerStyle={[styles.box, { backgroundColor: tokens['base-grayscale-vague'] }]}
            style={[styles.text, growingField]}
          />
          <CustomActivityIndicator loading={isSending} />
        </View>
        <LengthCounter length={text.length} limit={limit} />
      </FormScroll>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10, padding: 20 },
  box: { alignItems: 'stretch', height: 'auto', minHeight: 240, paddingVertical: 16 },
  text: { textAlignVertical: 'top' },
});
