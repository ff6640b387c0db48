/*
 * Shows the notes of one thread in the look of its room. The paged query feeds the list, but a row
 * gets just the ids and reads its note by itself, so an edited note redraws without a new fetch of
 * the list.
 */
import type { BriefMemory } from '@/api/brief-memories/records';
import { useTranslations } from '@/i18n/useTranslations';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListScreen } from '@/ui/lists/ListScreen';
import { RoomAppearance } from '@/ui/theme/RoomAppearance';

import { useUserBriefMemoriesByThreadId } from '../api/brief-memories/queries';
import { BriefMemoryListItem } from '../components/BriefMemoryListItem';

/** The notes that a character has made about the person. */
export function BriefMemoryListScreen() {
  const { threadId } = useScreenParams('BriefMemoryList');
  const { translations } = useTranslations();
  const notes = useUserBriefMemoriesByThreadId({ threadId });
  const renderNote = ({ id }: BriefMemory) => (
    <BriefMemoryListItem briefMemoryId={id} threadId={threadId} />
  );
  // The query result is spread first, so the props written after it win.
  return (
    <RoomAppearance threadId={threadId}>
      <ListScreen
        {...notes}
        title={translations['app.memoryV2.screen.header']}
        renderItem={renderNote}
        itemHeight={68}
        empty={translations['app.memoryV2.screen.no_memo']}
      />
    </RoomAppearance>
  );
}
