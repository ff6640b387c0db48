import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useComposer, useComposerText, useMessageNews } from '@/api/messages/useComposer';
import type { ChatbotThread } from '@/api/threads/contract';
import { useChatbotThread } from '@/api/threads/queries';
import { useRoomTitle } from '@/entities/room/useRoomTitle';
import { isBlank } from '@/i18n/isBlank';
import { useTranslations } from '@/i18n/useTranslations';
import { after } from '@/platform/after';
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
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { AppearanceContext, useAppearance } from '@/ui/theme/useAppearance';
import { errorSentence } from '@/ui/toasts/errorSentence';
import { LONG_DURATION } from '@/ui/toasts/toastSlots';
import { useToast } from '@/ui/toasts/useToast';

import { useThreadSettingActions } from '../hooks/useThreadSettingActions';

/** So long the screen waits for an answer. Then the situation waits in the room, with its mark. */
const PATIENCE = 3_000;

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
  const toast = useToast();
  const navigation = useScreenNavigation();
  const title = useRoomTitle(threadId);
  const composer = useComposer(threadId);
  const written = useComposerText(threadId, 'environment');
  /** Stands in the field until the service has it. The room shows it already. */
  const [sent, setSent] = useState<string>();
  const text = sent ?? written;
  const isSending = sent !== undefined;
  const limit = useTextLimit(situationLimit);
  const { modeId, isModeMissing, handleShowModeSelector } = useThreadSettingActions({ threadId });
  // Whoever leaves while it is being sent loses nothing.
  const leave = useLeaveQuestion(!isSending, {
    cancelTitle: translations['app.scene.continue'],
    onDiscard: () => composer.write('', 'environment'),
  });
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  // A text that came back is told in the room, unless the person sees it here.
  const news = useMessageNews(threadId);
  useEffect(() => {
    if (news === 'unseen') composer.takeNews(news);
  }, [composer, news]);

  const isTooLong = text.length > limit;
  const canSend = thread !== undefined && !isBlank(text) && !isTooLong && !isSending;

  async function send() {
    if (!thread) return;
    if (!modeId || isModeMissing) return handleShowModeSelector();
    setSent(text);
    const terms = {
      chatbotId: thread.chatbotId ?? '',
      userChatbotId: thread.userChatbotId ?? '',
      modelType: modeId,
      photoUrls: [],
      languageCode: appLanguage,
      threadType: thread.type ?? 'STORY',
      intimacyLevel: thread.intimacyLevel ?? 1,
    };
    const stopWaiting = after(PATIENCE, leave);
    const stopUsing = composer.use();
    try {
      await composer.send(terms, 'environment');
      leave();
    } catch (error) {
      if (!isOpen.current) return tellLater(error);
      setSent(undefined);
      throw error;
    } finally {
      stopWaiting();
      stopUsing();
    }
  }

  /** The person has gone on, to the room or elsewhere. */
  function tellLater(error: unknown) {
    composer.takeNews('unseen');
    const reason = errorSentence(error, translations);
    const sentences = `${reason}\n${translations['ui.situation.returned']}`;
    const shown = navigation.getState().routes.at(-1)?.params ?? {};
    const isInRoom = 'threadId' in shown && shown.threadId === threadId;
    toast.showError(error, {
      message: isInRoom ? sentences : `${title}: ${sentences}`,
      duration: LONG_DURATION,
    });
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
            onChangeText={(typed) => composer.write(typed, 'environment')}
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
