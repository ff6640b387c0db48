/*
 * Passes the room id from the route to the member grid, and loads the room only for the title in
 * the header, so the grid appears without waiting for it.
 */
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import { useGroupChatThread } from '../api/queries';
import { GroupChatMemberGrid } from '../components/GroupChatMemberGrid';

/** The list of a room's members. */
export function GroupChatThreadSessionListScreen() {
  const { threadId } = useScreenParams('GroupChatThreadSessionList');
  const { data: thread } = useGroupChatThread(threadId);
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={thread?.title} leftComponent={<BackButton />} />
      <GroupChatMemberGrid threadId={threadId} />
    </AppearanceSafeArea>
  );
}
