import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';

import { useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { MissingPage } from '@/ui/lists/MissingPage';

import { emptyForm } from '../form/chatbotFormValues';
import { formPlaces } from '../form/deviceForms';
import { useCreationLeftovers } from '../hooks/useCreationLeftovers';
import { ChatbotFormProvider } from './ChatbotFormProvider';
import { WaitingFormPage } from './WaitingFormPage';

/** Opens the form of a new character with the values from the last time, or else with the draft. */
export function WithCreateInitialization({ children }: { children: ReactNode }) {
  const { appLanguage, translations } = useTranslations();
  const { settleLast } = useCreationLeftovers();
  const uid = useAuthUserId();
  const [places] = useState(() => formPlaces(uid));
  const { data, error, refetch } = useQuery({
    queryKey: ['tempFormData'],
    async queryFn() {
      await settleLast(places);
      const isLeftOpen = (await places.open.read()) !== null;
      return { draft: isLeftOpen ? null : await places.draft.read() };
    },
    // Each visit has to read the phone again. An open form has its own copy of the values.
    gcTime: 0,
    staleTime: Infinity,
  });
  const languageCode = appLanguage;
  if (data) {
    return (
      <ChatbotFormProvider
        place={places.open}
        opened={{ ...emptyForm, languageCode }}
        draft={{ ...data.draft?.changes, languageCode }}
      >
        {children}
      </ChatbotFormProvider>
    );
  }
  return (
    <WaitingFormPage hasCards unseenTitle={translations.create_character}>
      <MissingPage error={error} refetch={refetch} />
    </WaitingFormPage>
  );
}
