import { useEffect, useSyncExternalStore } from 'react';

import type { Said } from './road/Drafts';
import { useMessageRoad } from './useMessageRoad';

/** The composer of a room. Components that also use its text render with every letter. */
export function useComposer(threadId: string) {
  const composer = useMessageRoad().composer(threadId);
  useEffect(() => composer.use(), [composer]);
  return composer;
}

/** A message is written in the room, a situation (`environment`) on a screen of its own. */
export function useComposerText(threadId: string, type?: Said): string {
  const { subscribe, getText } = useMessageRoad().composer(threadId);
  return useSyncExternalStore(subscribe, () => getText(type));
}

/** True until it is known whether the service has the last message. */
export function useIsSending(threadId: string): boolean {
  const { subscribe, getIsSending } = useMessageRoad().composer(threadId);
  return useSyncExternalStore(subscribe, getIsSending);
}

/** True while there is text that was typed since the room was opened and is not sent yet. */
export function useIsTyping(threadId: string): boolean {
  const { subscribe, getIsTyping } = useMessageRoad().composer(threadId);
  return useSyncExternalStore(subscribe, getIsTyping);
}

/** What became of a text without the person's doing, until they are told. */
export function useMessageNews(threadId: string) {
  const { subscribe, getNews } = useMessageRoad().composer(threadId);
  return useSyncExternalStore(subscribe, getNews);
}
