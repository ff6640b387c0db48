import { useScreenParams } from '@/ui/layout/useScreenParams';
import { AppearanceContext } from '@/ui/theme/useAppearance';

import { GroupRoom } from '../components/GroupRoom';

export function GroupChatThreadScreen() {
  const { threadId, isDeveloperMode = false } = useScreenParams('GroupChatThread');
  return (
    <AppearanceContext value={{ inheritThreadTheme: true }}>
      {/* A link can lead from one room directly to another, on the same screen. */}
      <GroupRoom key={threadId} threadId={threadId} isDeveloperMode={isDeveloperMode} />
    </AppearanceContext>
  );
}
