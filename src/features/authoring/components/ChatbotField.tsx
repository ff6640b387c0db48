import type { ComponentProps } from 'react';

import { inBrackets } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { FormField } from '@/ui/forms/FormField';

import { CHATBOT_FORM_MAX_LENGTH, type LimitedField } from '../form/chatbotFormRules';
import type { OpenForm } from '../form/chatbotFormValues';
import { useChatbotFormContext } from './ChatbotFormProvider';
import { FieldPlace } from './FieldPlace';

type ChatbotFieldProps = {
  name: LimitedField;
  isOptional?: boolean;
} & Pick<
  ComponentProps<typeof FormField<OpenForm, LimitedField>>,
  | 'ref'
  | 'next'
  | 'label'
  | 'labelDescription'
  | 'labelRightComponent'
  | 'placeholder'
  | 'counter'
  | 'multiline'
  | 'containerStyle'
>;

/** The word "(optional)" after the label of a field. */
export function useOptionalMark(): string {
  const { appLanguage, translations } = useTranslations();
  return inBrackets(appLanguage, translations['app.select']);
}

/** A field for one text of a character, with its limit. */
export function ChatbotField({ name, isOptional = false, ...field }: ChatbotFieldProps) {
  const { form } = useChatbotFormContext();
  const optionalMark = useOptionalMark();
  return (
    <FieldPlace name={name}>
      <FormField
        {...field}
        control={form.control}
        name={name}
        limit={CHATBOT_FORM_MAX_LENGTH[name]}
        optionalLabel={isOptional ? optionalMark : undefined}
      />
    </FieldPlace>
  );
}
