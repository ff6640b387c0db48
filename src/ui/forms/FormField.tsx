import type { RefObject } from 'react';
import {
  type Control,
  type FieldPathByValue,
  type FieldValues,
  type RegisterOptions,
  useController,
} from 'react-hook-form';
import type { TextInputInstance } from 'react-native';

import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { LabeledInput, type LabeledInputProps } from '@/ui/controls/LabeledInput';
import { leadTo } from '@/ui/controls/leadTo';
import type { CounterForm } from '@/ui/controls/LengthCounter';
import { type TextLimit, useTextLimit } from '@/ui/controls/useTextLimit';
import { FieldRemark } from './FieldRemark';

type Text = string | null | undefined;

type FormFieldProps<Values extends FieldValues, Name extends FieldPathByValue<Values, Text>> = {
  ref?: RefObject<TextInputInstance | null>;
  control: Control<Values>;
  name: Name;
  /** The person can type more, but then the form is not valid. */
  limit?: TextLimit;
  /** The message for a text that is too long. {0} is replaced with the limit. */
  limitMessage?: string;
  counter?: CounterForm;
  /** The messages of these rules are shown below the field. */
  rules?: Omit<
    RegisterOptions<Values, Name>,
    'valueAsNumber' | 'valueAsDate' | 'setValueAs' | 'disabled'
  >;
} & Omit<LabeledInputProps, 'ref' | 'value' | 'onChangeText' | 'status' | 'bottomComponent'>;

/** A text field of a form: the label, the field, a counter, and what is wrong with the text. */
export function FormField<Values extends FieldValues, Name extends FieldPathByValue<Values, Text>>({
  ref,
  control,
  name,
  limit,
  limitMessage,
  counter,
  rules,
  inheritThreadTheme,
  ...input
}: FormFieldProps<Values, Name>) {
  const { translations } = useTranslations();
  const maxLength = useTextLimit(limit);
  const {
    field: { ref: register, value, onChange, onBlur },
    fieldState: { error },
  } = useController({
    control,
    name,
    rules: {
      ...(maxLength !== undefined && {
        maxLength: {
          value: maxLength,
          message: limitMessage
            ? fillPlaceholders(limitMessage, maxLength)
            : fillPlaceholders(translations['edit_message.error.max_length'], {
                length: maxLength,
              }),
        },
      }),
      ...rules,
    },
  });
  const text: string = value ?? '';

  return (
    <LabeledInput
      {...input}
      ref={(field: TextInputInstance | null) => {
        if (ref) ref.current = field;
        register(field && { focus: () => leadTo(field) });
      }}
      value={text}
      onChangeText={onChange}
      onBlur={onBlur}
      status={error ? 'danger' : 'default'}
      complaint={error?.message}
      inheritThreadTheme={inheritThreadTheme}
      bottomComponent={
        (maxLength !== undefined || error?.message !== undefined) && (
          <FieldRemark
            error={error}
            length={text.length}
            limit={maxLength}
            counter={counter}
            inheritThreadTheme={inheritThreadTheme}
          />
        )
      }
    />
  );
}
