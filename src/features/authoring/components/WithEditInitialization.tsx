import { type ReactNode, useState } from 'react';

import { useAuthUserId } from '@/api/session/authState';

import { formValuesOf } from '../form/chatbotFormValues';
import { formOf } from '../form/deviceForms';
import { ChatbotFormProvider } from './ChatbotFormProvider';
import { WithFreshChatbot } from './WithFreshChatbot';

type WithEditInitializationProps = { chatbotId: string; children: ReactNode };

/** Opens the form of a stored character, with the unsaved changes from the last time. */
export function WithEditInitialization({ chatbotId, children }: WithEditInitializationProps) {
  const uid = useAuthUserId();
  const [place] = useState(() => formOf(uid, chatbotId));
  return (
    <WithFreshChatbot chatbotId={chatbotId} hasCards>
      {(chatbot) => (
        <ChatbotFormProvider place={place} chatbot={chatbot} opened={formValuesOf(chatbot)}>
          {children}
        </ChatbotFormProvider>
      )}
    </WithFreshChatbot>
  );
}
