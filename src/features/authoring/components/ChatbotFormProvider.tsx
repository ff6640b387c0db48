import { createContext, type ReactNode, use } from 'react';
import { useForm, type UseFormReturn } from 'react-hook-form';

import type { Chatbot } from '@/api/chatbots/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { useCoveredSave } from '@/ui/dialogs/useCoveredSave';
import { useKeptFields } from '@/ui/forms/useKeptFields';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';

import { chatbotFormResolver } from '../form/chatbotFormRules';
import type { OpenForm } from '../form/chatbotFormValues';
import type { StoredForm } from '../form/StoredForm';

type ChatbotFormContextValue = {
  form: UseFormReturn<OpenForm>;
  /** The stored character that is being changed. */
  chatbot?: Chatbot;
} & ReturnType<typeof useKeptFields<OpenForm>> &
  ReturnType<typeof useCoveredSave>;

const ChatbotFormContext = createContext<ChatbotFormContextValue | null>(null);

/**
 * The form of a character, for all that stands below. Fields read their own value by `useWatch` or
 * `useController`, so that a letter redraws one field.
 */
export function useChatbotFormContext(): ChatbotFormContextValue {
  const context = use(ChatbotFormContext);
  if (!context) throw new Error('useChatbotFormContext must be used within ChatbotFormProvider');
  return context;
}

type ChatbotFormProviderProps = {
  /** The values as the service has them; for a new character, an empty form. */
  opened: OpenForm;
  /** With what the form begins instead: the draft of a new character. */
  draft?: Partial<OpenForm>;
  /** Where it is kept while it is open. */
  place: StoredForm;
  chatbot?: Chatbot;
  children: ReactNode;
};

/** Who may find and talk to a character is decided anew, and not by a tap of another day. */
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
  // Some fields look different from the start when they are filled in.
  if (!fields.broughtBack) return <CustomActivityIndicator loading />;
  return (
    <ChatbotFormContext value={{ form, chatbot, ...fields, ...saving }}>
      {children}
    </ChatbotFormContext>
  );
}
