import type { ComponentProps } from 'react';

import type { ChatbotThread } from '@/api/threads/contract';
import { useUnfinishedReplies } from '@/api/threads/useUnfinishedReplies';
import { RecordList } from '@/ui/lists/RecordList';

import { useThreadMenu } from '../hooks/useThreadMenu';
import { ChatbotThreadListItem } from './ChatbotThreadListItem';
import { type Selection, ThreadListContext } from './ThreadListContext';

type ListProps = Omit<
  ComponentProps<typeof RecordList<ChatbotThread>>,
  'items' | 'renderItem' | 'itemHeight'
>;

type ThreadListProps = {
  threads: readonly ChatbotThread[] | undefined;
  /** When this is set, a tap selects a thread instead of opening it. */
  selection?: Selection;
  isDeveloperMode?: boolean;
  /** After a deletion from a row's menu. */
  onDeleted?: () => void;
} & ListProps;

const renderThread = (thread: ChatbotThread) => <ChatbotThreadListItem chatbotThread={thread} />;

/** A list of threads. A tap opens one, a long press offers to hide or delete it. */
export function ThreadList({
  threads,
  selection,
  isDeveloperMode = false,
  onDeleted,
  ...list
}: ThreadListProps) {
  const showMenu = useThreadMenu({ onDeleted, isDeveloperMode });
  useUnfinishedReplies(isDeveloperMode ? undefined : threads);
  return (
    <ThreadListContext value={{ selection, showMenu, isDeveloperMode }}>
      <RecordList items={threads} renderItem={renderThread} itemHeight={84} {...list} />
    </ThreadListContext>
  );
}
