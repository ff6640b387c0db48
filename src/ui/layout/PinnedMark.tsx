import { useTranslations } from '@/i18n/useTranslations';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useAppearance } from '@/ui/theme/useAppearance';

/** After the title of a room that stays at the top of the list. */
export function PinnedMark() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <SvgIcon
      name="pin"
      label={translations['ui.pinned']}
      size={12}
      color={tokens['base-grayscale-semiStrong']}
    />
  );
}
