/*
 * Shows either all chatbot rooms or all group rooms, as the route's type says. Each list is a
 * component with its own query, so only the data of the shown list is asked for. Both lists turn
 * on the developer mode of their rows.
 */
import type { GroupChatThread } from '@/api/group-chats/records';
import { useAllChatbotThreads } from '@/api/threads/queries';
import { useAllGroupChatThreads } from '@/dormant/group-chat/api/queries';
import { GroupChatThreadListItem } from '@/dormant/group-chat/components/GroupChatThreadListItem';
import { ThreadList } from '@/features/chat-list';
import { settingsTexts } from '@/features/settings/texts';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListScreen } from '@/ui/lists/ListScreen';

const texts = settingsTexts.developerMenu;

/**
 * Given to the group rows as their handler for deletion. It only logs a warning and removes
 * nothing.
 */
const refuseDeletion = () => console.warn('YOU CANNOT DO THAT!');

/** The rooms of all people. The team can read them. */
export function DeveloperScreen() {
  const { type } = useScreenParams('Developer');
  // The queries stay in the two components below, since this one returns early and hooks mustn't
  // be called conditionally. A type that is neither of the two leaves the screen blank.
  if (type === 'chatList') return <AllChatThreads />;
  return type === 'groupChatList' ? <AllGroupChatThreads /> : null;
}

function AllChatThreads() {
  const { data, error, refetch } = useAllChatbotThreads();
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={texts.allThreads} leftComponent={<BackButton />} />
      <ThreadList isDeveloperMode threads={data} error={error} refresh={refetch} empty={null} />
    </AppearanceSafeArea>
  );
}

/**
 * Stands outside the component, so that the list gets the same function on every render.
 */
const renderGroup = (thread: GroupChatThread) => (
  <GroupChatThreadListItem
    groupChatThread={thread}
    isDeveloperMode
    onPressDelete={refuseDeletion}
  />
);

function AllGroupChatThreads() {
  const { data, error, refetch } = useAllGroupChatThreads();
  return (
    <ListScreen
      itemHeight={84}
      empty={null}
      title={texts.allGroupThreads}
      items={data}
      error={error}
      refresh={refetch}
      renderItem={renderGroup}
    />
  );
}
