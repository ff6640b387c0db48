import { StyleSheet } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { ModalCard } from '@/ui/dialogs/ModalCard';
import { ModalTitle } from '@/ui/dialogs/ModalWindow';
import { ThemedText } from '@/ui/text/ThemedText';
import { PrimitiveColors } from '@/ui/theme/primitiveColors';
import { useAppearance } from '@/ui/theme/useAppearance';
import { UserBadgeImage } from './UserBadgeImage';
import { BADGE_INFO } from './userBadges';

type Params = {
  badge: string;
};

function UserProfileBadgeModalBody({ badge, resolveAndHide }: Params & AsyncModalProps<void>) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const info = BADGE_INFO[badge];
  const close = () => void resolveAndHide();
  if (!info) return null;
  return (
    <ModalCard
      width={320}
      backdropColor={PrimitiveColors.etc.black30}
      onRequestClose={close}
      onBackdropPress={close}
      style={styles.card}
    >
      <UserBadgeImage badge={badge} size={120} />
      <ModalTitle variant="h20" style={styles.text}>
        {translations[info.title]}
      </ModalTitle>
      <ThemedText variant="p14" color={tokens['text-grayscale-secondary']} style={styles.text}>
        {translations[info.description]}
      </ThemedText>
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 20 },
  text: { textAlign: 'center' },
});

/** Explains a person's badge. */
export const UserProfileBadgeModal = createAsyncModal<Params>(
  'UserProfileBadgeModal',
  UserProfileBadgeModalBody,
);
