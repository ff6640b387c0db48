import { useState } from 'react';

import type { ChatbotMessage } from '@/api/messages/contract';
import { useRoomFact } from '@/api/messages/queries';

type MessageSelectMode = 'delete' | null;

/** Which of a room's messages the person has picked, and what for. */
export function useMessageSelector(threadId: string) {
  const [selectMode, setSelectMode] = useState<MessageSelectMode>(null);
  const [pickedIds, setPickedIds] = useState<readonly string[]>([]);
  // What was deleted elsewhere meanwhile cannot be asked for any more.
  const selectedMessageIds = useRoomFact(threadId, ({ items }) => {
    const isThere = (id: string) => items.some((each) => each.id === id);
    return pickedIds.every(isThere) ? pickedIds : pickedIds.filter(isThere);
  });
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
