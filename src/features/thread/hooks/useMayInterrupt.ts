import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useIsTyping } from '@/api/messages/useComposer';
import { untilTypingRests } from '@/ui/controls/typing';
import { useChatbotThreadStateContext } from '../components/ChatbotThreadStateContext';

import { useIsRoomLocked } from './useIsRoomLocked';

/**
 * Says whether a dialog may open without a press. It would get the next letters of a person who is
 * typing, and hide a reply that they are waiting for. It also must not open above another screen.
 */
export function useMayInterrupt(): boolean {
  const { threadId } = useChatbotThreadStateContext();
  const isTyping = useIsTyping(threadId);
  const isWaiting = useIsRoomLocked();
  const isFree = useIsFocused() && !isTyping && !isWaiting;

  // Whoever has just sent or deleted a text may begin the next one.
  const [hasRested, setRested] = useState(false);
  useEffect(() => {
    if (!isFree) return;
    let isOver = false;
    void untilTypingRests().then(() => {
      if (!isOver) setRested(true);
    });
    return () => {
      isOver = true;
      setRested(false);
    };
  }, [isFree]);
  return isFree && hasRested;
}
