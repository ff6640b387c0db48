import {
  type ComponentType,
  Fragment,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/ui/display/Spinner';
import { MessageList, type MessageListRef } from '@/ui/lists/MessageList';
import { accentOf } from '@/ui/theme/accentOf';
import { useConversationTheme } from '@/ui/theme/useAppearance';

import { ChatDateSeparator } from './ChatDateSeparator';
import { ToLatestButton } from './ToLatestButton';
import { type DayHeading, isDayHeading, withDays } from './withDays';

type Listed = { id: string; type: string; status?: string; createdAt: number };

type MessageHistoryProps<Item extends Listed> = {
  /** The id of the conversation. See `MessageList`. */
  listId: string;
  /** The oldest message comes first. Replies that were stopped are left out. */
  messages: readonly Item[];
  /** Should return a memoized row, since a new message calls this for all rows. */
  renderMessage: (message: Item, isLatest: boolean) => ReactNode;
  hasOlder: boolean;
  isLoadingOlder: boolean;
  loadOlder: () => Promise<unknown>;
  /** The ids of the messages that the person is about to read. See `MessageList`. */
  unread?: readonly string[];
  /** Wraps the messages of each day. */
  DayFrame?: ComponentType<{ children: ReactNode }>;
  /** Shown above the very first message. */
  beginning?: ReactElement;
  /** Stays in the lower right corner. */
  corner?: ReactElement;
  list: RefObject<MessageListRef | null>;
};

/** The messages of a conversation, grouped by days, with a button that leads to the newest one. */
export function MessageHistory<Item extends Listed>({
  listId,
  messages,
  renderMessage,
  hasOlder,
  isLoadingOlder,
  loadOlder,
  unread,
  DayFrame = Fragment,
  beginning,
  corner,
  list,
}: MessageHistoryProps<Item>) {
  const theme = useConversationTheme();
  const [isLatestInView, setLatestInView] = useState(true);

  const renderRow = (row: Item | DayHeading, isLatest: boolean) =>
    isDayHeading(row) ? (
      <DayFrame>
        <ChatDateSeparator date={row.day} color={theme.screen.text._50} />
      </DayFrame>
    ) : (
      renderMessage(row, isLatest)
    );

  return (
    <>
      <MessageList
        ref={list}
        listId={listId}
        rows={withDays(messages.filter(isShown), hasOlder)}
        keyOf={idOf}
        typeOf={typeOfRow}
        isHeading={isDayHeading}
        renderRow={renderRow}
        onReachOldest={loadOlder}
        unread={unread}
        onLatestInView={setLatestInView}
        header={
          hasOlder ? (
            <View style={styles.older}>
              {isLoadingOlder && <Spinner size={24} color={accentOf(theme)} />}
            </View>
          ) : (
            beginning
          )
        }
        footer={<View style={corner ? styles.endBesideCorner : styles.end} />}
      />
      <View style={styles.corner}>
        {!isLatestInView && (
          <ToLatestButton
            messages={messages.filter(isWritten)}
            goOn={(firstNewId) => list.current?.scrollToLatest(firstNewId)}
          />
        )}
        {corner}
      </View>
    </>
  );
}

const isShown = ({ status }: Listed) => status !== 'ABORTED';
const isWritten = (message: Listed) => isShown(message) && message.status !== 'PROCESSING';
const idOf = ({ id }: { id: string }) => id;
const typeOfRow = (row: Listed | DayHeading) => (isDayHeading(row) ? 'day' : row.type);

const styles = StyleSheet.create({
  older: { alignItems: 'center', justifyContent: 'center', height: 56 },
  end: { height: 20 },
  endBesideCorner: { height: 60 },
  corner: {
    position: 'absolute',
    right: 14,
    bottom: 14,
    alignItems: 'center',
    gap: 10,
    pointerEvents: 'box-none',
  },
});
