import type { ChatbotThread } from './contract';

export type ThreadSortType = 'latest' | 'unread';

const talkedAt = ({ lastMessage }: ChatbotThread) => lastMessage?.createdAt ?? 0;

/** How much later than the last visit the newest message came. */
const unreadSpan = (thread: ChatbotThread) =>
  Math.max(0, talkedAt(thread) - (thread.lastReadAt ?? 0));

/** Pinned threads first, the newest pin on top; then what was said last, or waits unread longest. */
export const sortChatbotThreads = (
  threads: readonly ChatbotThread[],
  sortType: ThreadSortType = 'latest',
): ChatbotThread[] =>
  [...threads].sort(
    (one, other) =>
      (other.pinnedAt ?? 0) - (one.pinnedAt ?? 0) ||
      (sortType === 'unread' && unreadSpan(other) - unreadSpan(one)) ||
      talkedAt(other) - talkedAt(one),
  );
