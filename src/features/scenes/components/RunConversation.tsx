import { StyleSheet, View } from 'react-native';

import { isRetired } from '@/api/client/ApiError';
import {
  type ChatbotSubThread,
  type SubThreadMessage,
  useSubThreadMessages,
} from '@/api/sub-threads/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { ChatbotIcon } from '@/ui/identity/ChatbotIcon';
import { ChatbotName } from '@/ui/identity/ChatbotName';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ListNotice } from '@/ui/lists/ListNotice';
import { MessageList } from '@/ui/lists/MessageList';

import { SubThreadMessageListItem } from './SubThreadMessageListItem';

type RunConversationProps = {
  subThreadId: string;
  /** Undefined if it could not be loaded. */
  run: ChatbotSubThread | undefined;
};

/** What was said in a run, below the character who plays it. */
export function RunConversation({ subThreadId, run }: RunConversationProps) {
  const { translations } = useTranslations();
  const messages = useSubThreadMessages({ subThreadId });
  const { items, error, refresh, hasNextPage, loadMore } = messages;
  const chatbotId = run?.chatbotId ?? '';

  if (!items && !error) {
    return <CustomActivityIndicator loading absoluteFill={false} style={styles.loading} />;
  }
  if (!items && !isRetired(error)) {
    return (
      <ListNotice
        text={translations['ui.load_failed']}
        action={translations['ui.retry']}
        onPress={refresh}
      />
    );
  }
  if (!items?.length) return <ListNotice text={translations['ui.empty']} />;

  const renderMessage = (message: SubThreadMessage) => (
    <SubThreadMessageListItem
      chatbotId={chatbotId}
      message={message}
      subThreadId={subThreadId}
      disabled={run?.status !== 'ONGOING'}
    />
  );
  return (
    <MessageList
      listId={subThreadId}
      rows={items.toReversed()}
      keyOf={keyOf}
      renderRow={renderMessage}
      onReachOldest={loadMore}
      header={hasNextPage || !run ? undefined : <Character chatbotId={chatbotId} />}
      footer={<View style={styles.end} />}
    />
  );
}

const keyOf = ({ id }: SubThreadMessage) => id;

const Character = ({ chatbotId }: { chatbotId: string }) => (
  <View style={styles.character}>
    <ChatbotIcon chatbotId={chatbotId} size={120} />
    <ChatbotName chatbotId={chatbotId} variant="h18" style={styles.name} />
  </View>
);

const styles = StyleSheet.create({
  loading: { flex: 1 },
  character: { alignItems: 'center', gap: 12, padding: 20 },
  name: { textAlign: 'center' },
  end: { height: 24 },
});
