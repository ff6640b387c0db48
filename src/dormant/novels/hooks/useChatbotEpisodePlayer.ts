import { useState } from 'react';

import type { ChatbotEpisodeScript } from '@/api/novels/records';

import { readEpisode } from '../episodePage';

type Options = {
  scripts: readonly ChatbotEpisodeScript[];
  initialPageId?: number;
  /** Called when the reader wants to go on after the last script. */
  handlePressLast: () => void;
};

/** The state of an episode while somebody reads it, and the functions that lead on. */
export function useChatbotEpisodePlayer({ scripts, initialPageId = 1, handlePressLast }: Options) {
  const [visited, setVisited] = useState([initialPageId]);
  const page = readEpisode(scripts, visited);
  const jumpTo = (position: number) => setVisited([...visited, position]);

  return {
    page,
    currentScript: page.script,
    onNext() {
      if (!page.script) return;
      if (page.isLast) handlePressLast();
      else jumpTo(page.position + 1);
    },
    jumpTo,
  };
}
