import { useMessageRoad } from '@/api/messages/useMessageRoad';

type Draft = { threadId: string; text: string };

/** Adds a text to the text field of any room, after the text that was already typed there. */
export function useCreateThreadTypingMessage() {
  const road = useMessageRoad();
  return {
    handleChangeText({ threadId, text }: Draft) {
      const composer = road.composer(threadId);
      const stopUsing = composer.use();
      composer.append(text);
      stopUsing();
    },
  };
}
