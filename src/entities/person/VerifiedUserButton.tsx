import { useTranslations } from '@/i18n/useTranslations';
import { IconButton, type IconButtonProps } from '@/ui/controls/IconButton';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { Palette } from '@/ui/theme/palette';
import { VerifiedUserModal } from './VerifiedUserModal';

type VerifiedUserButtonProps = {
  /** Runs before the explanation opens. */
  onPress?: () => void;
} & Partial<Omit<IconButtonProps, 'onPress'>>;

export function VerifiedUserButton({ onPress, size = 16, ...button }: VerifiedUserButtonProps) {
  const { translations } = useTranslations();
  const { show } = useAsyncModal(VerifiedUserModal);

  function explain() {
    onPress?.();
    void show();
  }

  return (
    <IconButton
      name="check-verified"
      label={translations['ui.verified']}
      variant="naked"
      size={size}
      color={Palette.pink._100}
      onPress={explain}
      {...button}
    />
  );
}
