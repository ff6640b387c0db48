import { useState } from 'react';

import type { ChatbotMessage } from '@/api/messages/contract';
import { useRoomFact } from '@/api/messages/queries';

type MessageSelectMode = 'delete' | null;

/** The messages of a room that the person has selected, and the purpose. */
export function useMessageSelector(threadId: string) {
  const [selectMode, setSelectMode] = useState<MessageSelectMode>(null);
  const [pickedIds, setPickedIds] = useState<readonly string[]>([]);
  // Messages that were deleted elsewhere meanwhile do not count.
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
