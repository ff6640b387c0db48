import { useState } from 'react';

import type { ChatbotMessage } from '@/api/messages/contract';

type MessageSelectMode = 'delete' | null;

/** Which of a room's messages the person has picked, and what for. */
export function useMessageSelector(messages: readonly ChatbotMessage[]) {
  const [selectMode, setSelectMode] = useState<MessageSelectMode>(null);
  const [pickedIds, setPickedIds] = useState<readonly string[]>([]);
  // What was deleted elsewhere meanwhile cannot be asked for any more.
  const selectedMessageIds = pickedIds.filter((id) => messages.some((each) => each.id === id));
  return {
    selectMode,
    setSelectMode,
    selectedMessageIds,
    handleSelectMessages({ id }: ChatbotMessage) {
      if (!selectedMessageIds.includes(id)) setPickedIds([...selectedMessageIds, id]);
      else setPickedIds(selectedMessageIds.length > 1 ? [id] : []);
    },
    reselectMessages: () => setPickedIds([]),
    resetSelectedMessages() {
      setPickedIds([]);
      setSelectMode(null);
    },
  };
}

export type MessageSelector = ReturnType<typeof useMessageSelector>;
