import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useFreshChatbotById } from '@/api/chatbots/queries';
import { useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { ListNotice } from '@/ui/lists/ListNotice';

import { formValuesOf } from '../form/chatbotFormValues';
import { openFormCopy } from '../form/deviceForms';
import { ChatbotFormProvider } from './ChatbotFormProvider';

type WithEditInitializationProps = { chatbotId: string; children: ReactNode };

/** Opens the form of a stored character, with what was changed and not saved the last time. */
export function WithEditInitialization({ chatbotId, children }: WithEditInitializationProps) {
  const { translations } = useTranslations();
  const uid = useAuthUserId();
  const { data, error, refetch } = useFreshChatbotById({ chatbotId });
  const [stored] = useState(() => openFormCopy(uid, chatbotId));
  const { data: kept } = useQuery({
    queryKey: ['keptChatbotForm', chatbotId],
    queryFn: () => stored.read(),
    gcTime: 0,
    staleTime: Infinity,
  });
  // Whatever happens to the record afterwards, the form keeps the one that it was opened with.
  const [chatbot, setChatbot] = useState(data);
  if (data && !chatbot) setChatbot(data);

  if (chatbot && kept !== undefined) {
    const defaultValues = { ...formValuesOf(chatbot), picked: {}, creation: {}, ...kept };
    return (
      <ChatbotFormProvider stored={stored} chatbot={chatbot} defaultValues={defaultValues}>
        {children}
      </ChatbotFormProvider>
    );
  }
  return (
    <AppearanceSafeArea>
      <ScreenHeader leftComponent={<BackButton />} />
      {data === null ? (
        <ListNotice text={translations['chatbotname.deletedcharactername']} isCentred />
      ) : error ? (
        <ListNotice
          text={translations['ui.load_failed']}
          action={translations['ui.retry']}
          onPress={refetch}
        />
      ) : (
        <CustomActivityIndicator loading absoluteFill={false} style={styles.belowHeader} />
      )}
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({ belowHeader: { flex: 1 } });
