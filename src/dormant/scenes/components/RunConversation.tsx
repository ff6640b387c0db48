/*
 * Shows the messages of a run as a list, with paging towards the oldest one. The messages come
 * from a query by the run's id, while the run itself is passed in and decides whether the rows can
 * be used. Missing and empty messages are settled before the list is built, so the list has at
 * least one row.
 */
import { StyleSheet, View } from 'react-native';

import { isRetired } from '@/api/client/ApiError';
import type { ChatbotSubThread, SubThreadMessage } from '@/api/sub-threads/records';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { ChatbotName } from '@/entities/character/ChatbotName';
import { useTranslations } from '@/i18n/useTranslations';
import { MissingMessages } from '@/ui/chat/MissingMessages';
import { ListNotice } from '@/ui/lists/ListNotice';
import { MessageList } from '@/ui/lists/MessageList';

import { useSubThreadMessages } from '../api/sub-threads/queries';
import { SubThreadMessageListItem } from './SubThreadMessageListItem';

type RunConversationProps = {
  subThreadId: string;
  /** Undefined if it could not be loaded. */
  run: ChatbotSubThread | undefined;
};

/** The messages of a run, below the character who plays it. */
export function RunConversation({ subThreadId, run }: RunConversationProps) {
  const { translations } = useTranslations();
  const { items, error, refresh, hasNextPage, loadMore } = useSubThreadMessages({ subThreadId });
  const chatbotId = run?.chatbotId ?? '';

  // Loaded items win, even if a later request failed. With no items, an error that isRetired
  // accepts counts as an empty list and leads to the notice. Anything else, such as a first load
  // still under way or a different failure, stays undefined and leads to the placeholder with its
  // retry.
  const known = items ?? (isRetired(error) ? [] : undefined);
  if (!known) return <MissingMessages error={error} retry={refresh} />;
  if (known.length === 0) return <ListNotice text={translations['ui.empty']} />;

  // The rows are disabled unless the run is ongoing. A run that could not be loaded has no status,
  // so its messages can be read but not used.
  const renderMessage = (message: SubThreadMessage) => (
    <SubThreadMessageListItem
      chatbotId={chatbotId}
      message={message}
      subThreadId={subThreadId}
      disabled={run?.status !== 'ONGOING'}
    />
  );
  // The rows are a reversed copy, because toReversed leaves the query's own array as it is;
  // reversing in place would alter shared cached data. The character is held back while older
  // pages remain, since it belongs above the very first message and would otherwise sit in the
  // middle of the conversation.
  return (
    <MessageList
      listId={subThreadId}
      rows={known.toReversed()}
      keyOf={keyOf}
      renderRow={renderMessage}
      onReachOldest={loadMore}
      header={hasNextPage || !run ? undefined : <Character chatbotId={chatbotId} />}
      footer={<View style={styles.end} />}
    />
  );
}

/**
 * Stands outside the component, so the list gets the same function on every render.
 */
const keyOf = ({ id }: SubThreadMessage) => id;

const Character = ({ chatbotId }: { chatbotId: string }) => (
  <View style={styles.character}>
    <ChatbotIcon chatbotId={chatbotId} size={120} />
    <ChatbotName chatbotId={chatbotId} variant="h18" style={styles.name} />
  </View>
);

const styles = StyleSheet.create({
  character: { alignItems: 'center', gap: 12, padding: 20 },
  name: { textAlign: 'center' },
  end: { height: 24 },
});
