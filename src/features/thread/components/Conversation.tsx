import { type ComponentProps, memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CachedRoom } from '@/api/messages/cachedRoom';
import type { ChatbotMessage } from '@/api/messages/contract';
import { useChatbotMessages } from '@/api/messages/queries';
import { useChatbotThread } from '@/api/threads/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { ChatDateSeparator } from '@/ui/chat/ChatDateSeparator';
import { useRoomLook } from '@/ui/chat/useRoomLook';
import { type DayHeading, isDayHeading, withDays } from '@/ui/chat/withDays';
import { Spinner } from '@/ui/display/Spinner';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ListNotice } from '@/ui/lists/ListNotice';
import { MessageList, type MessageListRef } from '@/ui/lists/MessageList';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

import { useReceiveAnswers } from '../hooks/useReceiveAnswers';
import { useTapGesture } from '../hooks/useTapGesture';
import { ChatbotMessageListItem } from './ChatbotMessageListItem';
import { ChatbotThreadHeader } from './ChatbotThreadHeader';
import { useChatbotThreadStateContext } from './ChatbotThreadStateContext';
import { useKeyboardAvoidingViewContext } from './KeyboardAvoidingView';
import { SelectableMessage } from './SelectableMessage';
import { ToLatestButton } from './ToLatestButton';

/** The messages of the room, or the state of their loading. */
export function Conversation() {
  const { threadId } = useChatbotThreadStateContext();
  const { screen } = useThreadAppTheme();
  const { room, loadOlder, refresh } = useChatbotMessages({ threadId });
  const { translations } = useTranslations();

  if (room.state === 'loading') {
    return (
      <CustomActivityIndicator
        loading
        absoluteFill={false}
        iconColor={screen.text._50}
        style={styles.area}
      />
    );
  }
  if (room.state === 'failed' && room.items.length === 0) {
    return (
      <ListNotice
        text={translations['ui.load_failed']}
        action={translations['ui.retry']}
        onPress={refresh}
      />
    );
  }
  return <Messages room={room} onReachOldest={loadOlder} />;
}

type MessagesProps = {
  room: CachedRoom;
  onReachOldest: () => Promise<unknown>;
};

function Messages({
  room: { items: messages, hasOlder, isLoadingOlder },
  onReachOldest,
}: MessagesProps) {
  const { threadId, chatbotId } = useChatbotThreadStateContext();
  const { screen } = useThreadAppTheme();
  const look = useRoomLook();
  const { hideKeyboardAreaView } = useKeyboardAvoidingViewContext();
  const tap = useTapGesture(hideKeyboardAreaView);
  const list = useRef<MessageListRef>(null);
  const [isLatestInView, setLatestInView] = useState(true);
  const latest = messages.at(-1);
  const latestId = latest?.id;
  // The last message as the service knows it. A reply that is still being written does not count.
  const lastMessageId = useChatbotThread(threadId).data?.lastMessage?.id;
  const last = messages.findLast(({ id }) => id === lastMessageId);
  const unansweredId = last?.type === 'user' ? last.id : undefined;

  useReceiveAnswers(messages);

  // A person who sends a message while reading further up wants to see the reply.
  const sentId = latest?.isUnconfirmed && latestId;
  useEffect(() => {
    if (sentId) list.current?.scrollToLatest();
  }, [sentId]);

  const renderRow = (row: RoomRow, isLatestMessage: boolean) =>
    isDayHeading(row) ? (
      <ChatDateSeparator date={row.day} color={screen.text._50} />
    ) : (
      <MessageRow
        message={row}
        look={look}
        chatbotId={chatbotId}
        isUnanswered={row.id === unansweredId}
        isLatestMessage={isLatestMessage}
      />
    );

  return (
    <View style={styles.area} {...tap}>
      <MessageList
        ref={list}
        listId={threadId}
        rows={withDays(messages.filter(isShown), hasOlder)}
        keyOf={idOf}
        typeOf={typeOfRow}
        isHeading={isDayHeading}
        renderRow={renderRow}
        onReachOldest={onReachOldest}
        onLatestInView={setLatestInView}
        header={
          hasOlder ? (
            <View style={styles.older}>
              {isLoadingOlder && <Spinner size={24} color={screen.text._50} />}
            </View>
          ) : (
            <ChatbotThreadHeader chatbotId={chatbotId} />
          )
        }
        footer={<View style={styles.end} />}
      />
      {!isLatestInView && (
        <ToLatestButton latestId={latestId} onPress={() => list.current?.scrollToLatest()} />
      )}
    </View>
  );
}

// Memoized: the list asks for all rows again when a message arrives, and only one is new.
const MessageRow = memo(function MessageRow(props: ComponentProps<typeof ChatbotMessageListItem>) {
  return (
    <SelectableMessage message={props.message}>
      <ChatbotMessageListItem {...props} />
    </SelectableMessage>
  );
});

type RoomRow = ChatbotMessage | DayHeading;

const isShown = ({ status }: ChatbotMessage) => status !== 'ABORTED';
const idOf = ({ id }: RoomRow) => id;
const typeOfRow = (row: RoomRow) => (isDayHeading(row) ? 'day' : row.type);

const styles = StyleSheet.create({
  area: { flex: 1 },
  older: { alignItems: 'center', justifyContent: 'center', height: 56 },
  end: { height: 20 },
});
