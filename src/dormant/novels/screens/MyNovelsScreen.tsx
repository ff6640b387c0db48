/*
 * Lists the person's novels, with a button for a new one on top.
 */
import { useMyChatbotNovels } from '@/api/novels/queries';
import type { ChatbotNovel } from '@/api/novels/records';
import { novelTexts } from '@/features/novels/texts';
import { ListScreen } from '@/ui/lists/ListScreen';

import { NewChatbotNovelButton } from '../components/NewChatbotNovelButton';
import { NovelListItem } from '../components/NovelListItem';

/**
 * Kept outside the screen, so its identity stays the same between renders.
 */
const renderNovel = (novel: ChatbotNovel) => <NovelListItem novel={novel} />;

/** The novels that the person has written. They edit them on a separate website. */
export function MyNovelsScreen() {
  // `novels` is undefined before an answer, so the button is told then that there are none, just
  // as for an empty list.
  const { data: novels, error, refetch } = useMyChatbotNovels();
  return (
    <ListScreen
      title={novelTexts.own.title}
      items={novels}
      error={error}
      refresh={refetch}
      renderItem={renderNovel}
      itemHeight={110}
      keepsHeader
      header={<NewChatbotNovelButton hasNovels={Boolean(novels?.length)} />}
    />
  );
}
