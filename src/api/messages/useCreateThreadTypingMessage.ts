import { useMessageRoad } from './useMessageRoad';

type Draft = { threadId: string; text: string };

/** Puts a text into the text field of any room, behind what was typed there before. */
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
