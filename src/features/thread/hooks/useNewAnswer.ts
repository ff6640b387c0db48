import { useEffect, useEffectEvent, useRef } from 'react';

import type { ChatbotMessage } from '@/api/messages/contract';

const isAnswer = ({ type, status }: ChatbotMessage) =>
  type !== 'user' && type !== 'environment' && status !== 'PROCESSING' && status !== 'ABORTED';

/** Runs once for each answer that is complete now and was not when the room opened. */
export function useNewAnswer(
  messages: readonly ChatbotMessage[],
  onAnswer: (answer: ChatbotMessage) => void,
) {
  const answer = messages.findLast(isAnswer);
  const newest = useRef(answer?.createdAt ?? 0);
  const tell = useEffectEvent(onAnswer);

  useEffect(() => {
    if (!answer || answer.createdAt <= newest.current) return;
    newest.current = answer.createdAt;
    tell(answer);
  }, [answer]);
}
