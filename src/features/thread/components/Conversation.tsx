import { useIsFocused } from '@react-navigation/native';
import { type ComponentProps, memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { serviceTime } from '@/api/client/serviceTime';
import type { CachedRoom } from '@/api/messages/cachedRoom';
import { useChatbotMessages } from '@/api/messages/queries';
import { useChatbotThread } from '@/api/threads/queries';
import { MessageHistory } from '@/ui/chat/MessageHistory';
import { MissingMessages } from '@/ui/chat/MissingMessages';
import { useRoomLook } from '@/ui/chat/useRoomLook';
import type { MessageListRef } from '@/ui/lists/MessageList';

import { useReceiveAnswers } from '../hooks/useReceiveAnswers';
import { useTapGesture } from '../hooks/useTapGesture';
import { unreadReplies } from '../unreadReplies';
import { ChatbotMessageListItem } from './ChatbotMessageListItem';
import { ChatbotThreadHeader } from './ChatbotThreadHeader';
import { useChatbotThreadStateContext } from './ChatbotThreadStateContext';
import { useKeyboardAvoidingViewContext } from './KeyboardAvoidingView';
import { SelectableMessage, ShadedWhileSelecting } from './SelectableMessage';

/** The messages of the room. Also shows that they are loading, or that this has failed. */
export function Conversation() {
  const { threadId } = useChatbotThreadStateContext();
  const { room, loadOlder, refresh } = useChatbotMessages({ threadId });
  const hasFailed = room.state === 'failed' && room.items.length === 0;
  if (room.state === 'loading' || hasFailed) {
    return <MissingMessages error={room.error} retry={refresh} />;
  }
  return <ChatbotThreadFlatList room={room} onReachOldest={loadOlder} />;
}

type ChatbotThreadFlatListProps = {
  room: CachedRoom;
  onReachOldest: () => Promise<unknown>;
};

function ChatbotThreadFlatList({
  room: { items: messages, state, hasOlder, isLoadingOlder },
  onReachOldest,
}: ChatbotThreadFlatListProps) {
  const { threadId, chatbotId } = useChatbotThreadStateContext();
  const look = useRoomLook();
  const { hideKeyboardAreaView } = useKeyboardAvoidingViewContext();
  const tap = useTapGesture(hideKeyboardAreaView);
  const list = useRef<MessageListRef>(null);
  const latest = messages.at(-1);
  const { data: thread } = useChatbotThread(threadId);
  // The time of the last visit, since the thread counts as read from now on.
  const [readAt] = useState(() => thread?.lastReadAt ?? serviceTime());
  const unread = unreadReplies(messages, readAt, hasOlder).map(({ id }) => id);
  // The last message in the thread's record. A reply that is still being written is not there yet.
  const lastMessageId = thread?.lastMessage?.id;
  const last = messages.findLast(({ id }) => id === lastMessageId);
  const unansweredId = last?.type === 'user' ? last.id : undefined;

  useReceiveAnswers(messages);

  // When people send a message while they are reading older ones, they want to see the reply. So
  // the list scrolls to its end. A situation is sent from another screen. In browsers, there is no
  // list until that screen is closed.
  const sentId = latest?.isUnconfirmed && latest.id;
  const isFocused = useIsFocused();
  const isLatestWanted = useRef(false);
  useEffect(() => {
    if (sentId) isLatestWanted.current = true;
    if (!isLatestWanted.current || !list.current) return;
    isLatestWanted.current = false;
    list.current.scrollToLatest();
  }, [sentId, isFocused]);

  return (
    <View style={styles.area} {...tap}>
      <MessageHistory
        list={list}
        listId={threadId}
        messages={messages}
        renderMessage={(message, isLatestMessage) => (
          <MessageRow
            message={message}
            look={look}
            chatbotId={chatbotId}
            isUnanswered={message.id === unansweredId}
            isLatestMessage={isLatestMessage}
          />
        )}
        hasOlder={hasOlder}
        // After a failure, the older messages are requested again. The person can send a message in
        // the meantime.
        isLoadingOlder={isLoadingOlder || state === 'failed'}
        loadOlder={onReachOldest}
        unread={unread}
        DayFrame={ShadedWhileSelecting}
        beginning={
          <ShadedWhileSelecting>
            <ChatbotThreadHeader chatbotId={chatbotId} />
          </ShadedWhileSelecting>
        }
      />
    </View>
  );
}

// Memoized: when a message arrives, the list calls this for all rows, but only one is new.
const MessageRow = memo(function MessageRow(props: ComponentProps<typeof ChatbotMessageListItem>) {
  return (
    <SelectableMessage message={props.message}>
      <ChatbotMessageListItem {...props} />
    </SelectableMessage>
  );
});

const styles = StyleSheet.create({ area: { flex: 1 } });
