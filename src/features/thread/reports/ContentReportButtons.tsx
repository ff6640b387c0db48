import { StyleSheet } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { useAppearance } from '@/ui/theme/useAppearance';

type ContentReportButtonsProps = {
  /** Reports by `useUpsertContentReportWithModals`, of which a list needs only one. */
  onPress: () => unknown;
};

/** Under something that a character wrote: the way to report it. */
export function ContentReportButtons({ onPress }: ContentReportButtonsProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <IconButton
      name="siren"
      label={translations['innerthoughtsreportmodal.reportbtn']}
      size={28}
      iconSize={16}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: tokens['base-grayscale-light'] }]}
    />
  );
}

const styles = StyleSheet.create({ pill: { width: 44 } });
