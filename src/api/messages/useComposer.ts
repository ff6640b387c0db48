import { useEffect, useSyncExternalStore } from 'react';

import { useMessageRoad } from './useMessageRoad';

/** The composer of a room. Components that also use its text render with every letter. */
export function useComposer(threadId: string) {
  const composer = useMessageRoad().composer(threadId);
  useEffect(() => composer.use(), [composer]);
  return composer;
}

export function useComposerText(threadId: string): string {
  const { subscribe, getText } = useMessageRoad().composer(threadId);
  return useSyncExternalStore(subscribe, getText);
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

/** True until the person is told that a returned text was sent besides the one in its place. */
export function useHasLateArrival(threadId: string): boolean {
  const { subscribe, getHasLateArrival } = useMessageRoad().composer(threadId);
  return useSyncExternalStore(subscribe, getHasLateArrival);
}
