import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';

import { useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';

import { CHATBOT_FORM_TEMP_SAVE_DEFAULTS } from '../form/chatbotFormValues';
import { draft, openFormCopy } from '../form/deviceForms';
import { ChatbotFormProvider } from './ChatbotFormProvider';

const nothingYet = { picked: {}, creation: {} };

/** Opens the form of a new character as it was left, else with the draft. */
export function WithCreateInitialization({ children }: { children: ReactNode }) {
  const { appLanguage } = useTranslations();
  const uid = useAuthUserId();
  const [stored] = useState(() => openFormCopy(uid));
  const tempFormDataQuery = useQuery({
    queryKey: ['tempFormData'],
    queryFn: async () => (await stored.read()) ?? (await draft.read()) ?? nothingYet,
    // Every visit reads the device again, and a form that is open has taken its values.
    gcTime: 0,
    staleTime: Infinity,
  });
  const values = tempFormDataQuery.data;
  if (!values) return <CustomActivityIndicator loading />;
  return (
    <ChatbotFormProvider
      stored={stored}
      defaultValues={{
        ...CHATBOT_FORM_TEMP_SAVE_DEFAULTS,
        ...values,
        languageCode: appLanguage,
      }}
    >
      {children}
    </ChatbotFormProvider>
  );
}
