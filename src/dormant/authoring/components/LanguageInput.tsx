import type { Control } from 'react-hook-form';

import { languageName } from '@/i18n/languageName';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { LanguageFlag } from '@/ui/display/LanguageFlag';
import { FormField } from '@/ui/forms/FormField';
import { useAppearance } from '@/ui/theme/useAppearance';

import type { TranslatedText } from '../translatedTexts';

type LanguageInputProps = {
  control: Control<{ texts: TranslatedText[] }>;
  index: number;
  languageCode: TranslatedText['languageCode'];
  onDelete: () => void;
};

/** The text in one language. */
export function LanguageInput({ control, index, languageCode, onDelete }: LanguageInputProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const name = languageName(languageCode, translations);
  return (
    <FormField
      control={control}
      name={`texts.${index}.text`}
      rules={{ required: true }}
      multiline
      label={name}
      labelLeftComponent={<LanguageFlag code={languageCode} />}
      labelRightComponent={
        <IconButton
          name="round-minus"
          label={`${translations.remove} ${name}`}
          variant="naked"
          size={24}
          color={tokens['base-status-error']}
          onPress={onDelete}
        />
      }
    />
  );
}
