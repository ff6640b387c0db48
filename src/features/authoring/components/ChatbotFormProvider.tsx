import { createContext, type ReactNode, use } from 'react';
import { useForm, type UseFormReturn } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { useCoveredSave } from '@/ui/dialogs/useCoveredSave';
import { useKeptFields } from '@/ui/forms/useKeptFields';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';

import { chatbotFormResolver } from '../form/chatbotFormRules';
import type { OpenForm } from '../form/chatbotFormValues';
import type { StoredForm } from '../form/StoredForm';
import { WaitingFormPage } from './WaitingFormPage';

type ChatbotFormContextValue = {
  form: UseFormReturn<OpenForm>;
  /** The stored character that the person edits. */
  chatbot?: Chatbot;
} & ReturnType<typeof useKeptFields<OpenForm>> &
  ReturnType<typeof useCoveredSave>;

const ChatbotFormContext = createContext<ChatbotFormContextValue | null>(null);

/**
 * Gives the form of a character to all components inside. Fields read their own value with
 * `useWatch` or `useController`, so that a new letter draws only one field again.
 */
export function useChatbotFormContext(): ChatbotFormContextValue {
  const context = use(ChatbotFormContext);
  if (!context) throw new Error('useChatbotFormContext must be used within ChatbotFormProvider');
  return context;
}

type ChatbotFormProviderProps = {
  /** The values of the service. For a new character, an empty form. */
  opened: OpenForm;
  /** Values that replace them at the start: the draft of a new character. */
  draft?: Partial<OpenForm>;
  /** Where the phone stores the open form. */
  place: StoredForm;
  chatbot?: Chatbot;
  children: ReactNode;
};

/**
 * These fields say who may find a character and talk to it. The person decides this anew each time,
 * so that no old tap decides it.
 */
const unkept = ['scope', 'chattingCode'] as const;

export function ChatbotFormProvider({
  opened,
  draft,
  place,
  chatbot,
  children,
}: ChatbotFormProviderProps) {
  const { appLanguage, translations } = useTranslations();
  const form = useForm<OpenForm>({
    defaultValues: { ...opened, ...draft },
    mode: 'onChange',
    shouldFocusError: false,
    resolver: chatbotFormResolver(appLanguage, translations),
  });
  const fields = useKeptFields(form, { place, opened, unkept });
  const saving = useCoveredSave();
  // Waits for the stored values, since some fields look different at the start if they have a
  // value.
  if (!fields.broughtBack) {
    return (
      <WaitingFormPage
        hasCards
        unseenTitle={translations[chatbot ? 'ui.edit' : 'create_character']}
      >
        <CustomActivityIndicator loading absoluteFill={false} style={styles.fill} />
      </WaitingFormPage>
    );
  }
  return (
    <ChatbotFormContext value={{ form, chatbot, ...fields, ...saving }}>
      {children}
    </ChatbotFormContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
