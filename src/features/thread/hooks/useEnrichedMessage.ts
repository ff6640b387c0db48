import { useEffect, useEffectEvent, useRef } from 'react';

import { useComposer } from '@/api/messages/useComposer';
import { useChatbotThread } from '@/api/threads/queries';

import { useChatbotThreadStateContext } from '../components/ChatbotThreadStateContext';

/**
 * The service may suggest a better wording for the person's text. While the room is open, the
 * suggestion appears in the text field, but only if that is empty.
 */
export function useEnrichedMessage() {
  const { threadId, toggleBanner } = useChatbotThreadStateContext();
  const { data: thread } = useChatbotThread(threadId);
  const composer = useComposer(threadId);
  const enriched = thread && (thread.userMessageAgent?.enrichedUserMessage ?? '');
  const known = useRef(enriched);

  const take = useEffectEvent((text: string) => {
    if (composer.getText() !== '') return;
    composer.write(text);
    toggleBanner();
  });
  useEffect(() => {
    const isNew = known.current !== undefined && enriched !== known.current;
    known.current = enriched;
    if (isNew && enriched) take(enriched);
  }, [enriched]);
}
