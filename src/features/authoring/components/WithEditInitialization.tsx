import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';

import { useAuthUserId } from '@/api/session/authState';

import { formValuesOf } from '../form/chatbotFormValues';
import { openFormCopy } from '../form/deviceForms';
import { ChatbotFormProvider } from './ChatbotFormProvider';
import { WithFreshChatbot } from './WithFreshChatbot';

type WithEditInitializationProps = { chatbotId: string; children: ReactNode };

/** Opens the form of a stored character, with what was changed and not saved the last time. */
export function WithEditInitialization({ chatbotId, children }: WithEditInitializationProps) {
  const uid = useAuthUserId();
  const [stored] = useState(() => openFormCopy(uid, chatbotId));
  const { data: kept } = useQuery({
    queryKey: ['keptChatbotForm', chatbotId],
    queryFn: () => stored.read(),
    gcTime: 0,
    staleTime: Infinity,
  });
  return (
    <WithFreshChatbot chatbotId={chatbotId} isReady={kept !== undefined}>
      {(chatbot) => (
        <ChatbotFormProvider
          stored={stored}
          chatbot={chatbot}
          defaultValues={{ ...formValuesOf(chatbot), picked: {}, creation: {}, ...kept }}
        >
          {children}
        </ChatbotFormProvider>
      )}
    </WithFreshChatbot>
  );
}
