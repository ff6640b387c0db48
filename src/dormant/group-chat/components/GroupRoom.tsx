/*
 * Builds the screen of a group room and holds the state that its parts share. The loaded messages
 * give the turn, and header and footer both get this turn and the same generateLine. The person's
 * session and the message actions go through the GroupRoomContext, where the header reads the
 * session. Sending a message also marks the room as read and scrolls the list.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { serviceTime } from '@/api/client/serviceTime';
import { UserPointButton } from '@/entities/wallet/UserPointButton';
import type { MessageLook } from '@/ui/chat/messageLook';
import { useRoomLook } from '@/ui/chat/useRoomLook';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import type { MessageListRef } from '@/ui/lists/MessageList';

import {
  useGroupChatMessages,
  useGroupChatThread,
  useListenLastGroupChatThreadMessage,
  useListenMyGroupChatSessionByThreadId,
} from '../api/queries';
import { useGenerateLine } from '../hooks/useGenerateLine';
import { useGroupMessageActions } from '../hooks/useGroupMessageActions';
import { useReadMarks } from '../hooks/useReadMarks';
import { turnAfter } from '../turns';
import { GroupChatMessageListItem } from './GroupChatMessageListItem';
import { GroupChatThreadFloatingButton } from './GroupChatThreadFloatingButton';
import { GroupChatThreadFooter } from './GroupChatThreadFooter';
import { GroupChatThreadHeader } from './GroupChatThreadHeader';
import { GroupChatThreadOptionButton } from './GroupChatThreadOptionButton';
import { GroupMessages } from './GroupMessages';
import { GroupRoomContext } from './GroupRoomContext';
import { GroupScreen } from './GroupScreen';

type GroupRoomProps = {
  threadId: string;
  isDeveloperMode: boolean;
};

/** A room in which people talk with characters. */
export function GroupRoom({ threadId, isDeveloperMode }: GroupRoomProps) {
  const navigation = useScreenNavigation();
  // Until this is loaded, the person doesn't count as the owner, and the messages are held back.
  const { data: session, isLoading } = useListenMyGroupChatSessionByThreadId(threadId);
  const { data: thread } = useGroupChatThread(threadId);
  const pages = useGroupChatMessages({ threadId });
  // The result is not used here. The call is made only for the listening.
  useListenLastGroupChatThreadMessage({ threadId });
  const { markAsRead } = useReadMarks({
    threadId,
    isDeveloperMode,
    // The time and the count change together: a mark at a given moment also sets the unread count
    // to 0.
    markAt: (lastReadAt) => ({ lastReadAt, unreadMessageCount: 0 }),
  });
  // Before the first page arrives, the turn is worked out from an empty list.
  const turn = turnAfter(pages.items ?? []);
  // Called once for the whole room, so that a line ordered in the header also counts as
  // isGenerating in the footer.
  const { generateLine, isGenerating } = useGenerateLine(threadId, turn);
  const actions = useGroupMessageActions(threadId, session);
  // The room's own look comes first, so the three values after it win over whatever it contains.
  const look: MessageLook = {
    ...useRoomLook(),
    strongText: 'h14',
    breaksNarration: true,
    tidiesReplies: false,
  };
  // Handed to the list in GroupMessages and used when a message is sent. It is null as long as no
  // list is shown, for example while the messages load, so the scroll call has to allow for that.
  const list = useRef<MessageListRef>(null);

  // Reads the time at each call. A time taken during the render could be older than messages that
  // have arrived since.
  const markTime = () => markAsRead({ lastReadAt: serviceTime() });

  // A null title becomes undefined, because GroupScreen accepts only a string or nothing there.
  return (
    <GroupRoomContext value={{ session, ...actions }}>
      <GroupScreen
        unseenTitle={thread?.title ?? undefined}
        tools={
          <View style={styles.tools}>
            <UserPointButton onPress={() => navigation.navigate('IAP')} />
            <GroupChatThreadOptionButton
              groupChatThreadId={threadId}
              isOwner={session?.role === 'owner'}
            />
          </View>
        }
      >
        <GroupChatThreadHeader
          groupChatThreadId={threadId}
          isDeveloperMode={isDeveloperMode}
          turn={turn}
          generateLine={generateLine}
          isGenerating={isGenerating}
        />
        <GroupMessages
          listId={threadId}
          pages={pages}
          // Until then, the app doesn't know on which side each message belongs.
          isWaiting={isLoading}
          list={list}
          renderMessage={(message, isLatestMessage) => (
            <GroupChatMessageListItem
              message={message}
              look={look}
              isLatestMessage={isLatestMessage}
            />
          )}
          corner={<GroupChatThreadFloatingButton groupChatThreadId={threadId} />}
        />
        <GroupChatThreadFooter
          groupChatThreadId={threadId}
          turn={turn}
          isSessionLoading={isLoading}
          onPressGeneration={generateLine}
          isGenerating={isGenerating}
          onSendStart={() => {
            // Marks the room at the start, and onSendEnd does it again with a later time. What
            // arrives while the message is being sent is then covered too.
            markTime();
            list.current?.scrollToLatest();
          }}
          onSendEnd={markTime}
        />
      </GroupScreen>
    </GroupRoomContext>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
