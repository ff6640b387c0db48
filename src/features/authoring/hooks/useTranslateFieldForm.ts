import { useFieldArray, useForm } from 'react-hook-form';

import type { Chatbot } from '@/api/chatbots/contract';

import { handWrittenTexts } from '../translatedTexts';

/** The form of one text of a character in other languages. It begins with what was written by hand. */
export function useTranslateFieldForm(chatbot: Chatbot, fieldName: string) {
  const form = useForm({
    mode: 'onChange',
    defaultValues: { texts: handWrittenTexts(chatbot, fieldName) },
  });
  return { form, ...useFieldArray({ control: form.control, name: 'texts' }) };
}
