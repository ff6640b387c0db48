import { useEffect } from 'react';

import { useUpdateChatbotThreadMutation } from '@/api/threads/mutations';
import { useTranslations } from '@/i18n/useTranslations';

interface Visit {
  threadId: string;
  /** Marks wait for this, so that no record that was asked for before them undoes them. */
  isOpen: boolean;
}

/** Tells the service when the person came, in which language, and until when they have read. */
export function useSessionMarks({ threadId, isOpen }: Visit) {
  const { appLanguage: languageCode } = useTranslations();
  const { mutate } = useUpdateChatbotThreadMutation({});

  useEffect(() => {
    if (!isOpen) return;
    const start = Date.now();
    mutate({
      chatbotThreadId: threadId,
      data: { lastReadAt: start, languageCode, sessionStartedAt: start },
    });
    return () => {
      const end = Date.now();
      mutate({ chatbotThreadId: threadId, data: { lastReadAt: end, sessionEndedAt: end } });
    };
  }, [mutate, threadId, languageCode, isOpen]);
}
