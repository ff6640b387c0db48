import { useEffect, useEffectEvent, useRef } from 'react';

import { useRoomFact } from '@/api/messages/queries';
import { useChatbotThread } from '@/api/threads/queries';
import { useChatbotName } from '@/entities/character/useChatbotName';
import { useRequestStoreReview } from '@/features/device';
import { useTranslations } from '@/i18n/useTranslations';
import { requestReview } from '@/platform/requestReview';
import { jsonStorage } from '@/platform/useStorage';
import { toIntimacyLevel } from '@/ui/controls/intimacyLevels';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useChatbotThreadStateContext } from '../components/ChatbotThreadStateContext';

import { useMayInterrupt } from '../hooks/useMayInterrupt';
import { IntimacyLevelUpModal } from './IntimacyLevelUpModal';

/** Except in Japanese, the app asks for a review at this level. Few people reach it by chance. */
const REVIEWED_LEVEL = 4;

/**
 * Congratulates the person on each new level of a room. If they only close the dialog, it opens
 * again the next time. If they press its button, the app may ask them for a review.
 */
export function useLevelUp() {
  const { threadId } = useChatbotThreadStateContext();
  const { data: thread } = useChatbotThread(threadId);
  const chatbotName = useChatbotName(thread?.chatbotId ?? '');
  const { showUnasked } = useAsyncModal(IntimacyLevelUpModal);
  const level = toIntimacyLevel(thread?.intimacyLevel);
  // Waits for the messages, since a dialog above an empty room looks like an error. And it must not
  // hide the reply to the last message, which begins a moment after the service has accepted that.
  const isAnswered = useRoomFact(
    threadId,
    ({ state, items }) => state === 'loaded' && items.at(-1)?.type !== 'user',
  );

  // A character that is gone has no name any more, and nobody gets closer to it.
  const isKnown = isAnswered && chatbotName !== '';
  const mayInterrupt = useMayInterrupt();
  const shownLevel = useRef(1);

  const { appLanguage } = useTranslations();
  const { handleRequestStoreReview } = useRequestStoreReview();

  const congratulate = useEffectEvent(async () => {
    if (level === shownLevel.current || thread?.fixedIntimacyLevel) return;
    shownLevel.current = level;
    const key = `chatbotLevel${level}Exposed-${threadId}`;
    if (await jsonStorage.getData(key)) return;
    const answer = await askOrNull(showUnasked({ currentLevel: level, chatbotName }));
    if (!answer) return;
    void jsonStorage.setData({ key, value: true });
    if (appLanguage === 'ja') void handleRequestStoreReview();
    // The person hasn't asked for this, and not every phone has a store.
    else if (level === REVIEWED_LEVEL) requestReview().catch(() => {});
  });
  useEffect(() => {
    if (isKnown && mayInterrupt) void congratulate();
  }, [isKnown, mayInterrupt, level]);
}
