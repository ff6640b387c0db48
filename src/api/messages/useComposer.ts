import { useEffect, useSyncExternalStore } from 'react';

import { useMessageRoad } from './useMessageRoad';

/** What is written in a room. Whoever needs its text as well is drawn anew at each letter. */
export function useComposer(threadId: string) {
  const composer = useMessageRoad().composer(threadId);
  useEffect(() => composer.use(), [composer]);
  return composer;
}

export function useComposerText(threadId: string): string {
  const { subscribe, getText } = useMessageRoad().composer(threadId);
  return useSyncExternalStore(subscribe, getText);
}

/** True until it is certain what became of the last message. */
export function useIsSending(threadId: string): boolean {
  const { subscribe, getIsSending } = useMessageRoad().composer(threadId);
  return useSyncExternalStore(subscribe, getIsSending);
}
