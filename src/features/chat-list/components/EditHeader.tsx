import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

interface EditHeaderProps {
  isAnySelected: boolean;
  onComplete: () => void;
  onUncheck: () => void;
}

/** In place of the list's own header while threads are selected. */
export function EditHeader({ isAnySelected, onComplete, onUncheck }: EditHeaderProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const color = tokens[isAnySelected ? 'text-grayscale-primary' : 'text-grayscale-tertiary'];
  const action = (title: string, onPress: () => void, disabled = false) => (
    <Touchable onPress={onPress} disabled={disabled}>
      <ThemedText variant="Bd16" color={color}>
        {title}
      </ThemedText>
    </Touchable>
  );
  return (
    <ScreenHeader
      title={translations.edit}
      leftComponent={action(translations.complete, onComplete)}
      rightComponent={action(
        translations['chatbotthreadscreen.unchecklabel'],
        onUncheck,
        !isAnySelected,
      )}
    />
  );
}
