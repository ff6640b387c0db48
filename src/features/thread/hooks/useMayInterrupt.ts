import { useIsFocused } from '@react-navigation/native';

import { useIsTyping } from '@/api/messages/useComposer';

import { useIsRoomLocked } from './useIsRoomLocked';

/**
 * Whether a dialog that nobody pressed for may open. It would take the next letters of a person who
 * types, hide the reply they wait for, and has no business above another screen.
 */
export function useMayInterrupt(threadId: string): boolean {
  const isTyping = useIsTyping(threadId);
  const isWaiting = useIsRoomLocked(threadId);
  return useIsFocused() && !isTyping && !isWaiting;
}
