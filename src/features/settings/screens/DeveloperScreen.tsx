import { useAllGroupChatThreads } from '@/api/group-chats/queries';
import type { GroupChatThread } from '@/api/group-chats/records';
import type { ChatbotThread } from '@/api/threads/contract';
import { useAllChatbotThreads } from '@/api/threads/queries';
import { useUserById } from '@/api/users/queries';
import { ThreadIcon } from '@/entities/room/ThreadIcon';
import { threadPreview } from '@/entities/room/threadPreview';
import { useThreadTitle } from '@/entities/room/useThreadTitle';
import { GroupChatThreadListItem } from '@/features/group-chat';
import { useTranslations } from '@/i18n/useTranslations';
import { Row } from '@/ui/controls/Row';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListScreen } from '@/ui/lists/ListScreen';
import { settingsTexts } from '../texts';

const texts = settingsTexts.developerMenu;
const list = { itemHeight: 84, empty: null };

/** The rooms of all people, for the team to look into. */
export function DeveloperScreen() {
  const { type } = useScreenParams('Developer');
  return type === 'groupChatList' ? <AllGroupChatThreads /> : <AllChatThreads />;
}

const renderThread = (thread: ChatbotThread) => <ThreadRow thread={thread} />;

function AllChatThreads() {
  const { data, error, refetch } = useAllChatbotThreads();
  return (
    <ListScreen
      {...list}
      title={texts.allThreads}
      items={data}
      error={error}
      refresh={refetch}
      renderItem={renderThread}
    />
  );
}

function ThreadRow({ thread }: { thread: ChatbotThread }) {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { title } = useThreadTitle(thread);
  const { data: owner } = useUserById({ userId: thread.userId });
  return (
    <Row
      picture={<ThreadIcon thread={thread} size={60} personaSize={24} />}
      title={`${title} - ${owner?.nickname ?? thread.userId}`}
      text={threadPreview(thread, translations)}
      onPress={() =>
        navigation.navigate('ChatbotThread', { threadId: thread.id, viewerMode: true })
      }
      style={{ paddingHorizontal: 20 }}
    />
  );
}

const renderGroup = (thread: GroupChatThread) => (
  <GroupChatThreadListItem groupChatThread={thread} isDeveloperMode />
);

function AllGroupChatThreads() {
  const { data, error, refetch } = useAllGroupChatThreads();
  return (
    <ListScreen
      {...list}
      title={texts.allGroupThreads}
      items={data}
      error={error}
      refresh={refetch}
      renderItem={renderGroup}
    />
  );
}
