import { useOriginalChatbots, usePublicChatbots } from '@/api/chatbots/publicLists';

import { markedFirst } from '../markedFirst';

/** Characters to look around among: those of the service's own studio, then all others. */
export function useBrowsableChatbots() {
  const originals = useOriginalChatbots();
  const others = usePublicChatbots();
  const found = markedFirst([...(originals.items ?? []), ...(others.items ?? [])]);
  // One list without the other is better than none, but neither comes late and moves the other.
  const isAwaited = originals.isLoading || others.isPending;
  const error = others.error ?? (found.length === 0 ? originals.error : null);
  const isFailed = found.length === 0 && error !== null;

  async function refresh() {
    const [, answer] = await Promise.all([originals.refetch(), others.refresh()]);
    return answer;
  }
  return {
    ...others,
    error,
    items: isAwaited || isFailed ? undefined : found,
    refresh,
    // Without their first page the others are still to come.
    ...(!others.items && { hasNextPage: true, loadMore: others.refresh }),
  };
}
