import { createContext } from 'react';

import type { ChatbotThread } from '@/api/threads/contract';

export type Selection = {
  /** In the order of selecting. */
  selectedThreadIds: readonly string[];
  toggle: (threadId: string) => void;
};

type ThreadListActions = {
  /** The rooms of all people, each with its owner. The team looks into them without leaving a trace. */
  isDeveloperMode?: boolean;
  selection?: Selection;
  showMenu: (thread: ChatbotThread) => void;
};

/** What all rows of a list share. One menu serves them all. */
export const ThreadListContext = createContext<ThreadListActions>({ showMenu: () => {} });
