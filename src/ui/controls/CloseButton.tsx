import { useTranslations } from '@/i18n/useTranslations';
import { IconButton, type IconButtonProps } from './IconButton';

/** The cross that closes a dialog, a sheet or a panel. */
export function CloseButton({
  size = 20,
  ...button
}: Omit<IconButtonProps, 'name' | 'label' | 'variant'>) {
  const { translations } = useTranslations();
  return (
    <IconButton
      {...button}
      name="close"
      label={translations['ui.close']}
      variant="naked"
      size={size}
    />
  );
}
