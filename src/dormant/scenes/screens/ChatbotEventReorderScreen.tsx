import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';

import type { ChatbotEvent } from '@/api/chatbot-events/ChatbotEvent';
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { BottomButton } from '@/ui/layout/BottomButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListNotice } from '@/ui/lists/ListNotice';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useUpdateChatbotEventOrdersMutation } from '../api/chatbot-events/mutations';
import { ChatbotEventListItem } from '../components/ChatbotEventListItem';
import { inStoryRoom } from '../components/inStoryRoom';
import { SortableList } from '../components/SortableList';
import { useChatbotEvents } from '../hooks/useChatbotEvents';
import { type Drag, moveItem } from '../sorting';

const CELL_HEIGHT = 120;

const numbered = ({ id }: ChatbotEvent, order: number) => ({ id, order });
const renderEvent = (event: ChatbotEvent) => (
  <ChatbotEventListItem item={event} style={styles.card} />
);

function ChatbotEventReorder() {
  const { chatbotId, type } = useScreenParams('ChatbotEventReorderScreen');
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const close = useCloseScreen();
  const { events, isLoading, isChatbotOwner } = useChatbotEvents(chatbotId);
  const { mutateAsync: saveOrder } = useUpdateChatbotEventOrdersMutation();
  const [sorted, setSorted] = useState<ChatbotEvent[]>();

  const scope = type === 'public' ? 'PUBLIC' : 'PRIVATE';
  const shown = sorted ?? events[scope];
  const canSort = scope === 'PRIVATE' || isChatbotOwner;

  async function save() {
    const orders = { ...events, [scope]: shown };
    await saveOrder({
      chatbotId,
      orderedEvents: [
        ...orders.PRIVATE.map(numbered),
        ...(isChatbotOwner ? orders.PUBLIC.map(numbered) : []),
      ],
    });
    close();
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['app.chatbotReorder.title']}
        leftComponent={<BackButton />}
      />
      <ThemedText
        variant="Bd13"
        color={tokens['text-grayscale-secondary']}
        style={styles.description}
      >
        {translations['app.chatbotReorder.description']}
      </ThemedText>
      {shown.length > 0 ? (
        <SortableList
          items={shown}
          nameOf={({ title }) => title}
          renderItem={renderEvent}
          rowHeight={CELL_HEIGHT * Math.max(1, PixelRatio.getFontScale())}
          onMove={canSort ? (move: Drag) => setSorted(moveItem(shown, move)) : undefined}
        />
      ) : (
        <View style={styles.fill}>
          {isLoading ? (
            <CustomActivityIndicator loading />
          ) : (
            <ListNotice text={translations['ui.empty']} />
          )}
        </View>
      )}
      <BottomButton disabled={shown.length === 0} onPress={save}>
        {translations.confirm}
      </BottomButton>
    </AppearanceSafeArea>
  );
}

export const ChatbotEventReorderScreen = inStoryRoom(ChatbotEventReorder);

const styles = StyleSheet.create({
  description: { paddingHorizontal: 20, paddingBottom: 20, textAlign: 'center' },
  card: { flex: 1, marginHorizontal: 20, marginBottom: 15 },
  fill: { flex: 1 },
});
