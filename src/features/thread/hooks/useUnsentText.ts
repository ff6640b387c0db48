import { useComposer, useComposerText } from '@/api/messages/useComposer';

/** All that was written in a room and not sent, to be read and copied where nothing can be sent. */
export function useUnsentText(threadId: string): string {
  useComposer(threadId);
  const texts = [useComposerText(threadId, 'environment'), useComposerText(threadId)];
  return texts.filter(Boolean).join('\n\n');
}
