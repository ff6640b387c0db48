import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { useForm, type UseFormReturn } from 'react-hook-form';
import { AppState } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { EditedFields } from '@/ui/forms/EditedFields';

import { chatbotFormResolver } from '../form/chatbotFormRules';
import { type ChatbotFormValues, formValuesOf, type OpenForm } from '../form/chatbotFormValues';
import { FormCopy } from '../form/FormCopy';
import type { StoredForm } from '../form/StoredForm';

type ChatbotFormContextValue = {
  form: UseFormReturn<OpenForm>;
  /** Keeps the form on the device while it is open. */
  copy: FormCopy;
  /** The stored character that is being changed. */
  chatbot?: Chatbot;
  edited: EditedFields<ChatbotFormValues>;
};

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
  defaultValues: OpenForm;
  /** Where the copy of this form lies. */
  stored: StoredForm;
  chatbot?: Chatbot;
  children: ReactNode;
};

export function ChatbotFormProvider({
  defaultValues,
  stored,
  chatbot,
  children,
}: ChatbotFormProviderProps) {
  const { appLanguage, translations } = useTranslations();
  const form = useForm<OpenForm>({
    defaultValues,
    mode: 'onChange',
    shouldFocusError: false,
    resolver: chatbotFormResolver(appLanguage, translations),
  });

  const [edited] = useState(
    () => new EditedFields<ChatbotFormValues>(chatbot && formValuesOf(chatbot)),
  );
  const [copy] = useState(
    () =>
      new FormCopy(stored, () => {
        const { picked, creation, ...values } = form.getValues();
        return { ...edited.of(values), picked, creation };
      }),
  );

  const { subscribe } = form;
  useEffect(() => {
    const unsubscribe = subscribe({ formState: { values: true }, callback: copy.follow });
    // A phone stops the timers of an app that it sends to the back.
    const listener = AppState.addEventListener('change', copy.flush);
    return () => {
      unsubscribe();
      listener.remove();
    };
  }, [subscribe, copy]);

  return (
    <ChatbotFormContext value={{ form, copy, chatbot, edited }}>{children}</ChatbotFormContext>
  );
}
