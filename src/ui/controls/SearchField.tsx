import { useTranslations } from '@/i18n/useTranslations';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useAppearance } from '@/ui/theme/useAppearance';

import { IconButton } from './IconButton';
import { Input, type InputProps } from './Input';

type SearchFieldProps = {
  value: string;
  onChangeText: (text: string) => void;
} & Pick<InputProps, 'placeholder' | 'autoFocus' | 'containerStyle' | 'onSubmitEditing'>;

export function SearchField({ value, onChangeText, placeholder, ...field }: SearchFieldProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <Input
      {...field}
      role="searchbox"
      size="small"
      variant="round"
      status="plain"
      enterKeyHint="search"
      value={value}
      onChangeText={onChangeText}
      placeholder={placeholder ?? translations['common.search_placeholder']}
      accessoryLeft={
        <SvgIcon name="search" size={20} color={tokens['text-grayscale-placeholder']} />
      }
      accessoryRight={
        value !== '' && (
          <IconButton
            name="close-circle"
            label={translations['ui.clear']}
            variant="naked"
            size={20}
            color={tokens['text-grayscale-placeholder']}
            onPress={() => onChangeText('')}
          />
        )
      }
    />
  );
}
