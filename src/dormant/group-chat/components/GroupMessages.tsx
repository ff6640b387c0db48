/*
 * Turns the paged messages of a group into a history, a notice that there are none, or a view for
 * loading and errors. Three states lead there: undefined means not ready, an empty array means an
 * empty group, and anything else is drawn.
 */
import type { ReactElement, ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { isRetired } from '@/api/client/ApiError';
import type { GroupChatMessage } from '@/api/group-chats/records';
import { useTranslations } from '@/i18n/useTranslations';
import { MessageHistory } from '@/ui/chat/MessageHistory';
import { MissingMessages } from '@/ui/chat/MissingMessages';
import { ListNotice } from '@/ui/lists/ListNotice';
import type { MessageListRef } from '@/ui/lists/MessageList';

import type { useGroupChatMessages } from '../api/queries';

type GroupMessagesProps = {
  listId: string;
  pages: ReturnType<typeof useGroupChatMessages>;
  /** True while other data that the messages need are still loading. */
  isWaiting?: boolean;
  renderMessage: (message: GroupChatMessage, isLatest: boolean) => ReactNode;
  corner?: ReactElement;
  list: RefObject<MessageListRef | null>;
};

/** The messages of a group. Also shows that they are loading, or that this has failed. */
export function GroupMessages({
  listId,
  pages,
  isWaiting = false,
  corner,
  ...drawing
}: GroupMessagesProps) {
  const { items, error, refresh, hasNextPage, isFetchingNextPage, loadMore } = pages;
  const { translations } = useTranslations();
  // A retired error counts as an empty group, so people see the notice for no messages and not an
  // error with a retry.
  const known = items ?? (isRetired(error) ? [] : undefined);
  // Waiting hides messages that have already arrived. The error below still depends on known, so
  // loaded messages that are held back appear as loading and not as failed.
  const messages = isWaiting ? undefined : known;
  // The messages are copied before they are reversed, because reverse changes an array in place
  // and would reorder the items that other readers of pages use.
  return (
    <View style={styles.area}>
      {messages?.length === 0 && (
        <View style={styles.middle}>
          <ListNotice text={translations['ui.empty']} isCentred />
        </View>
      )}
      {messages ? (
        <MessageHistory
          {...drawing}
          listId={listId}
          messages={[...messages].reverse()}
          hasOlder={hasNextPage}
          isLoadingOlder={isFetchingNextPage}
          loadOlder={loadMore}
          corner={corner}
        />
      ) : (
        <MissingMessages error={!known && error} retry={refresh} />
      )}
    </View>
  );
}

/**
 * The notice lies over the whole area, so it lets touches through to the history below it.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  middle: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
