import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type CompleteActionProps = {
  onPress: () => unknown;
  /** Grey says that there is nothing to complete yet. */
  isReady: boolean;
  /** Some screens explain what is missing, others take no press before they are ready. */
  disabled?: boolean;
  title?: string;
};

/** Ends a screen that people fill in; stands at the end of its header. */
export function CompleteAction({ onPress, isReady, disabled, title }: CompleteActionProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <Touchable onPress={onPress} disabled={disabled}>
      <ThemedText
        variant="h16"
        color={tokens[isReady ? 'text-pink-primary' : 'text-grayscale-tertiary']}
      >
        {title ?? translations.complete}
      </ThemedText>
    </Touchable>
  );
}
