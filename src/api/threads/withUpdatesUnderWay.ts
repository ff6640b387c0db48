import type { QueryClient } from '@tanstack/react-query';

import { changesUnderWay } from '../cache/useOptimisticMutation';
import type { ChatbotThread, ThreadUpdate } from './contract';

export const THREAD_UPDATE = 'threadUpdate';

export type ThreadChange = { chatbotThreadId: string; data: ThreadUpdate };

/** What a person has just changed stays in sight, though the service may tell it as it was before. */
export function withUpdatesUnderWay(client: QueryClient, threads: ChatbotThread[]) {
  const changes = changesUnderWay<ThreadChange>(client, THREAD_UPDATE);
  if (changes.length === 0) return threads;
  return threads.map((thread) =>
    changes
      .filter(({ chatbotThreadId }) => chatbotThreadId === thread.id)
      .reduce((changed, { data }) => ({ ...changed, ...data }), thread),
  );
}
