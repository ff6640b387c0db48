import { useEffect, useEffectEvent, useRef } from 'react';

import { useRoomFact } from '@/api/messages/queries';
import { useIsTyping } from '@/api/messages/useComposer';
import { useChatbotThread } from '@/api/threads/queries';
import { jsonStorage } from '@/platform/useStorage';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useChatbotName } from '@/ui/identity/useChatbotName';

import { IntimacyLevelUpModal } from './IntimacyLevelUpModal';
import { toIntimacyLevel } from './levels';

/**
 * Congratulates on each new level of a room. If the person only closes the dialog, it comes again
 * next time.
 */
export function useLevelUp(threadId: string) {
  const { data: thread } = useChatbotThread(threadId);
  const chatbotName = useChatbotName(thread?.chatbotId ?? '');
  const { show } = useAsyncModal(IntimacyLevelUpModal);
  const level = toIntimacyLevel(thread?.intimacyLevel);
  // Waits for the messages, since a dialog above an empty room looks like an error.
  const isLoaded = useRoomFact(threadId, ({ state }) => state === 'loaded');

  // The dialog would take the next letters, and a space would close it.
  const isTyping = useIsTyping(threadId);
  const shownLevel = useRef(1);

  const congratulate = useEffectEvent(async () => {
    if (level === shownLevel.current || thread?.fixedIntimacyLevel) return;
    shownLevel.current = level;
    const key = `chatbotLevel${level}Exposed-${threadId}`;
    if (await jsonStorage.getData(key)) return;
    const answer = await askOrNull(
      show({
        currentLevel: level,
        chatbotName,
      }),
    );
    if (answer) void jsonStorage.setData({ key, value: true });
  });
  useEffect(() => {
    if (isLoaded && !isTyping) void congratulate();
  }, [isLoaded, isTyping, level]);
}
