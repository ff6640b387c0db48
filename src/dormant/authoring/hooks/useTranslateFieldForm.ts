import { useFieldArray, useForm } from 'react-hook-form';

import type { Chatbot } from '@/api/chatbots/contract';

import { handWrittenTexts } from '../translatedTexts';

/**
 * A form with the translations of one text of a character. It begins with the translations that
 * were written by hand.
 */
export function useTranslateFieldForm(chatbot: Chatbot, fieldName: string) {
  const form = useForm({
    mode: 'onChange',
    defaultValues: { texts: handWrittenTexts(chatbot, fieldName) },
  });
  return { form, ...useFieldArray({ control: form.control, name: 'texts' }) };
}
