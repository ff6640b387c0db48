import { useTranslations } from '@/i18n/useTranslations';
import { KeyboardButton } from '@/ui/controls/KeyboardButton';
import type { KeyboardButtonProps } from '@/ui/controls/KeyboardButtonProps';

type MessageMenuButtonProps = {
  /** Without it the message has no menu. */
  onOpenMenu?: () => void;
  place: KeyboardButtonProps['place'];
};

/** Opens the menu of a message for keyboards and screen readers, in place of the long press. */
export function MessageMenuButton({ onOpenMenu, place }: MessageMenuButtonProps) {
  const { translations } = useTranslations();
  if (!onOpenMenu) return null;
  return (
    <KeyboardButton
      name="dots-vertical"
      label={translations['ui.message.menu']}
      onPress={onOpenMenu}
      place={place}
    />
  );
}
