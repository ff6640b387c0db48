import { type ComponentProps, type ReactNode, useState } from 'react';

import type { Chatbot } from '@/api/chatbots/contract';
import { useFreshChatbotById } from '@/api/chatbots/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { ListNotice } from '@/ui/lists/ListNotice';
import { MissingPage } from '@/ui/lists/MissingPage';

import { WaitingFormPage } from './WaitingFormPage';

type WithFreshChatbotProps = {
  chatbotId: string;
  /** The form. It keeps the record with which it was opened, even if the record changes. */
  children: (chatbot: Chatbot) => ReactNode;
} & Pick<ComponentProps<typeof WaitingFormPage>, 'title' | 'hasCards'>;

/** Waits for the newest record of a character, then shows its form. */
export function WithFreshChatbot({ chatbotId, children, ...page }: WithFreshChatbotProps) {
  const { translations } = useTranslations();
  const { data, error, refetch } = useFreshChatbotById({ chatbotId });
  const [chatbot, setChatbot] = useState(data);
  if (data && !chatbot) setChatbot(data);

  if (chatbot) return children(chatbot);
  return (
    <WaitingFormPage {...page} unseenTitle={translations['ui.edit']}>
      {data === null ? (
        <ListNotice text={translations['chatbotname.deletedcharactername']} isCentred />
      ) : (
        <MissingPage error={error} refetch={refetch} />
      )}
    </WaitingFormPage>
  );
}
