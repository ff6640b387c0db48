import { useTranslations } from '@/i18n/useTranslations';
import { KeyboardButton } from '@/ui/controls/KeyboardButton';

type RefreshButtonProps = {
  onPress: () => unknown;
};

/** For people who cannot pull the list down, as in a browser. */
export function RefreshButton({ onPress }: RefreshButtonProps) {
  const { translations } = useTranslations();
  return (
    <KeyboardButton
      name="refresh"
      label={translations['ui.refresh']}
      onPress={onPress}
      place={{ top: 8, alignSelf: 'center', zIndex: 1 }}
    />
  );
}
