import { useQueries } from '@tanstack/react-query';

import type { ChatbotThread } from './contract';
import { threadById } from './queries';

const SHORTEST_PAUSE = 4_000;
/** After this time a reply has failed. */
const LATEST_REPLY = 15 * 60_000;

const isUnfinished = ({ messageCount, lastMessage }: ChatbotThread) =>
  Boolean(messageCount) && lastMessage?.text === '';

/** The longer a reply takes, the less often it is asked for. */
function pauseFor({ lastMessage }: ChatbotThread) {
  const age = Date.now() - (lastMessage?.createdAt ?? 0);
  return age < LATEST_REPLY && Math.max(SHORTEST_PAUSE, age / 10);
}

/**
 * Asks for replies that were still being written when the person left the room: no event tells a
 * list that one is finished.
 */
export function useUnfinishedReplies(threads: readonly ChatbotThread[] = []) {
  useQueries({
    queries: threads.filter(isUnfinished).map((thread) => ({
      ...threadById(thread.id),
      refetchInterval: () => pauseFor(thread),
    })),
  });
}
