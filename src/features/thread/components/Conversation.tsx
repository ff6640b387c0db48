import { type ComponentProps, memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Room } from '@/api/messages/room';
import { ChatDateSeparator } from '@/ui/chat/ChatDateSeparator';
import { useRoomLook } from '@/ui/chat/useRoomLook';
import { Spinner } from '@/ui/display/Spinner';
import { MessageList, type MessageListRef } from '@/ui/lists/MessageList';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

import { useTapGesture } from '../hooks/useTapGesture';
import { isDayHeading, type RoomRow, roomRows } from '../roomRows';
import { ChatbotMessageListItem } from './ChatbotMessageListItem';
import { ChatbotThreadHeader } from './ChatbotThreadHeader';
import { useChatbotThreadStateContext } from './ChatbotThreadStateContext';
import { useKeyboardAvoidingViewContext } from './KeyboardAvoidingView';
import { SelectableMessage } from './SelectableMessage';
import { ToLatestButton } from './ToLatestButton';

interface ConversationProps {
  room: Pick<Room, 'items' | 'hasOlder' | 'isLoadingOlder'>;
  onReachOldest: () => Promise<unknown>;
  /** The last message of the thread as the service has it. */
  lastMessageId?: string;
}

export function Conversation({
  room: { items: messages, hasOlder, isLoadingOlder },
  onReachOldest,
  lastMessageId,
}: ConversationProps) {
  const { threadId, chatbotId, threadType } = useChatbotThreadStateContext();
  const { screen } = useThreadAppTheme(threadType);
  const look = useRoomLook(threadType);
  const { hideKeyboardAreaView } = useKeyboardAvoidingViewContext();
  const tap = useTapGesture(hideKeyboardAreaView);
  const list = useRef<MessageListRef>(null);
  const [isLatestInView, setLatestInView] = useState(true);
  const latest = messages.at(-1);
  const latestId = latest?.id;

  // Who sends something from further up wants to see what comes of it.
  const sentId = latest?.isUnconfirmed && latestId;
  useEffect(() => {
    if (sentId) list.current?.scrollToLatest();
  }, [sentId]);

  const renderRow = (row: RoomRow) =>
    isDayHeading(row) ? (
      <ChatDateSeparator date={row.day} color={screen.text._50} />
    ) : (
      <MessageRow
        message={row}
        look={look}
        chatbotId={chatbotId}
        isUnanswered={row.id === lastMessageId}
        isLatestMessage={row.id === latestId}
      />
    );

  return (
    <View style={styles.area} {...tap}>
      <MessageList
        ref={list}
        listId={threadId}
        rows={roomRows(messages, hasOlder)}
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
            <ChatbotThreadHeader chatbotId={chatbotId} threadType={threadType} />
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

// Remembered one by one: all rows are asked for again when a message arrives, and only one is new.
const MessageRow = memo(function MessageRow(props: ComponentProps<typeof ChatbotMessageListItem>) {
  return (
    <SelectableMessage message={props.message}>
      <ChatbotMessageListItem {...props} />
    </SelectableMessage>
  );
});

const idOf = ({ id }: RoomRow) => id;
const typeOfRow = (row: RoomRow) => (isDayHeading(row) ? 'day' : row.type);

const styles = StyleSheet.create({
  area: { flex: 1 },
  older: { alignItems: 'center', justifyContent: 'center', height: 56 },
  end: { height: 20 },
});
