import { focusManager, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState, useSyncExternalStore } from 'react';

import { readRoom } from '@/api/messages/patch';
import { showLastMessage } from '@/api/threads/showLastMessage';
import { useVisitMarks } from '@/api/threads/useVisitMarks';
import { useTranslations } from '@/i18n/useTranslations';

import { readUntil } from '../readUntil';

type Visit = {
  threadId: string;
  /** The marks begin with this: a record that was asked for before them would undo them. */
  canBegin: boolean;
};

const watchFocus = (onChange: () => void) => focusManager.subscribe(onChange);

/**
 * Tells the service when a visit begins and ends, in which language it is, and up to where the
 * person has read. A visit also ends when the app goes to the background, since it may be closed
 * there.
 */
export function useSessionMarks({ threadId, canBegin }: Visit) {
  const [hasBegun, setBegun] = useState(canBegin);
  if (canBegin && !hasBegun) setBegun(true);
  const isInFront = useSyncExternalStore(watchFocus, () => focusManager.isFocused());
  const { appLanguage: languageCode } = useTranslations();
  const cache = useQueryClient();
  const mark = useVisitMarks();

  useEffect(() => {
    if (!hasBegun || !isInFront) return;
    const lastReadAt = () => readUntil(readRoom(cache, threadId).items, Date.now());
    mark({
      chatbotThreadId: threadId,
      data: { lastReadAt: lastReadAt(), languageCode, sessionStartedAt: Date.now() },
    });
    return () => {
      showLastMessage(cache, threadId);
      mark({
        chatbotThreadId: threadId,
        data: { lastReadAt: lastReadAt(), sessionEndedAt: Date.now() },
      });
    };
  }, [mark, cache, threadId, languageCode, hasBegun, isInFront]);
}
