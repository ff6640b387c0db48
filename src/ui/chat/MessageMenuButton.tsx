import { Platform, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { KeyboardButton } from '@/ui/controls/KeyboardButton';

interface MessageMenuButtonProps {
  /** Without it the message has no menu. */
  onOpenMenu?: () => void;
  style: StyleProp<ViewStyle>;
}

/** The long press of a message for keyboards. On a phone the screen reader offers it by itself. */
export function MessageMenuButton({ onOpenMenu, style }: MessageMenuButtonProps) {
  const { translations } = useTranslations();
  if (!onOpenMenu || Platform.OS !== 'web') return null;
  return (
    <KeyboardButton
      name="dots-vertical"
      label={translations['ui.message.menu']}
      onPress={onOpenMenu}
      style={style}
    />
  );
}
