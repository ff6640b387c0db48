import { useEffect, useState } from 'react';

import { useUpdateChatbotThreadMutation } from '@/api/threads/mutations';
import { useTranslations } from '@/i18n/useTranslations';

type Visit = {
  threadId: string;
  /** The marks begin with this: a record that was asked for before them would undo them. */
  canBegin: boolean;
};

/** Tells the service when the person came, in which language, and until when they have read. */
export function useSessionMarks({ threadId, canBegin }: Visit) {
  const [hasBegun, setBegun] = useState(canBegin);
  if (canBegin && !hasBegun) setBegun(true);
  const { appLanguage: languageCode } = useTranslations();
  const { mutate } = useUpdateChatbotThreadMutation({});

  useEffect(() => {
    if (!hasBegun) return;
    const start = Date.now();
    mutate({
      chatbotThreadId: threadId,
      data: { lastReadAt: start, languageCode, sessionStartedAt: start },
    });
    return () => {
      const end = Date.now();
      mutate({ chatbotThreadId: threadId, data: { lastReadAt: end, sessionEndedAt: end } });
    };
  }, [mutate, threadId, languageCode, hasBegun]);
}
