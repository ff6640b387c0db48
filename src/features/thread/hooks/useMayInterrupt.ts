import { useIsFocused } from '@react-navigation/native';

import { useIsTyping } from '@/api/messages/useComposer';
import { useChatbotThreadStateContext } from '../components/ChatbotThreadStateContext';

import { useIsRoomLocked } from './useIsRoomLocked';

/**
 * Whether a dialog that nobody pressed for may open. It would take the next letters of a person who
 * types, hide the reply they wait for, and has no business above another screen.
 */
export function useMayInterrupt(): boolean {
  const { threadId } = useChatbotThreadStateContext();
  const isTyping = useIsTyping(threadId);
  const isWaiting = useIsRoomLocked();
  return useIsFocused() && !isTyping && !isWaiting;
}
