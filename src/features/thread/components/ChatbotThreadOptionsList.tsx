import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ChatbotThread } from '@/api/threads/contract';
import { useChatbotThread } from '@/api/threads/queries';
import { fixedTexts } from '@/i18n/fixedTexts';
import { useTranslations } from '@/i18n/useTranslations';
import { CloseButton } from '@/ui/controls/CloseButton';
import { Row } from '@/ui/controls/Row';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { Divider } from '@/ui/layout/Divider';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { MissingPage } from '@/ui/lists/MissingPage';
import { ThemedText } from '@/ui/text/ThemedText';
import { legible } from '@/ui/theme/legible';
import { RoomText } from '@/ui/theme/pageText';
import { useAppearance, useThreadAppTheme } from '@/ui/theme/useAppearance';
import { useUserAppTheme, useUserFontSize } from '@/ui/theme/userPreferences';

import { useThreadOptions } from '../hooks/useThreadOptions';
import { roomTexts } from '../texts';
import { ChatbotThreadModeButton } from './ChatbotThreadModeButton';
import { useChatbotThreadStateContext } from './ChatbotThreadStateContext';

type ChatbotThreadOptionsListProps = {
  onClose: () => void;
};

/** The settings for a whole room, in its drawer. */
export function ChatbotThreadOptionsList({ onClose }: ChatbotThreadOptionsListProps) {
  const { threadId } = useChatbotThreadStateContext();
  const { screen } = useThreadAppTheme();
  const { data: thread, error, refetch } = useChatbotThread(threadId);
  useCloseForNewLook(onClose);
  return (
    <RoomText>
      <ScrollView contentContainerStyle={styles.list}>
        <CloseButton size={24} color={screen.text._10} onPress={onClose} style={styles.close} />
        {thread ? (
          <Options thread={thread} onClose={onClose} />
        ) : (
          <MissingPage error={error} refetch={refetch} />
        )}
      </ScrollView>
    </RoomText>
  );
}

/** If people have changed how rooms look, the drawer closes, so that they see the room. */
function useCloseForNewLook(onClose: () => void) {
  const look = `${useUserAppTheme()} ${useUserFontSize()}`;
  const [firstLook] = useState(look);
  const isNew = look !== firstLook;
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isNew) close();
  }, [isNew]);
}

function Options({ thread, onClose }: { thread: ChatbotThread; onClose: () => void }) {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { screen } = useThreadAppTheme();
  const actions = useThreadOptions({ thread, onClose });
  const chevron = <SvgIcon name="chevron-right" size={20} color={screen.text._50} />;
  return (
    <>
      {thread.type !== 'LITE' && (
        <View style={styles.mode}>
          <ThemedText variant="Bd16" color={screen.text._10} style={styles.label}>
            {translations['app.chatting.mode']}
          </ThemedText>
          <ChatbotThreadModeButton isWhole chatbotThreadId={thread.id} />
        </View>
      )}
      <Row title={fixedTexts.room.rename} end={chevron} onPress={actions.handleEditTitle} />
      <Row
        title={roomTexts.options.theme}
        end={chevron}
        onPress={() => navigation.navigate('ChatbotThreadSetting', { threadId: thread.id })}
      />
      <Divider backgroundColor={screen.background._50} style={styles.divider} />
      <DestructiveRow
        title={translations['initialize_chat.option']}
        text={translations['chatbotthread.setting.initialize.desc']}
        onPress={actions.handleInitializeChat}
      />
      <DestructiveRow
        title={fixedTexts.room.delete}
        text={translations['chatbotthread.setting.delete-chat.desc']}
        onPress={actions.handleDeleteChat}
      />
      <CustomActivityIndicator loading={actions.isSaving} iconColor={screen.text._10} />
    </>
  );
}

type DestructiveRowProps = { title: string; text: string; onPress: () => Promise<void> };

function DestructiveRow({ title, text, onPress }: DestructiveRowProps) {
  const { tokens, theme } = useAppearance();
  const color = legible(tokens['text-status-error'], theme.screen.background._10);
  return (
    <Row
      title={
        <ThemedText variant="Bd16" color={color}>
          {title}
        </ThemedText>
      }
      text={text}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 4, padding: 20 },
  close: { alignSelf: 'flex-end' },
  mode: {
    flexDirection: 'row',
    // With large letters, the button is below its label.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
  },
  label: { flexShrink: 1 },
  divider: { marginVertical: 12 },
});
