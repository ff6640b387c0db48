import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { CREATOR_TIPS_PAGE_URL } from '@/platform/settings';
import { Button } from '@/ui/controls/Button';
import { CloseButton } from '@/ui/controls/CloseButton';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { ModalCard } from '@/ui/dialogs/ModalCard';
import { ModalTitle } from '@/ui/dialogs/ModalWindow';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';
import { PrimitiveColors } from '@/ui/theme/primitiveColors';
import { useOpenWebAddress } from '@/ui/toasts/useOpenWebAddress';

function VerifiedUserModalBody({ hide }: AsyncModalProps<void>) {
  const { translations } = useTranslations();
  const open = useOpenWebAddress();

  function readTips() {
    hide();
    void open(CREATOR_TIPS_PAGE_URL);
  }

  return (
    <ModalCard
      width={320}
      backdropColor={PrimitiveColors.etc.black30}
      onRequestClose={hide}
      onBackdropPress={hide}
      style={styles.card}
      footer={<Button onPress={readTips}>{translations['verified_user.modal.cta_button']}</Button>}
    >
      <View style={styles.header}>
        <SvgIcon name="check-verified" size={16} color={Palette.pink._100} />
        <ModalTitle variant="h20" color={Palette.pink._100} style={styles.title}>
          {translations['verified_user.modal.title']}
        </ModalTitle>
        <CloseButton size={24} onPress={hide} />
      </View>
      <ThemedText variant="p16" color={Palette.base._100}>
        {translations['verified_user.modal.description']}
      </ThemedText>
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: Palette.base._0 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1 },
});

/** Explains the mark of verified creators. */
export const VerifiedUserModal = createAsyncModal<object>(
  'VerifiedUserModal',
  VerifiedUserModalBody,
);
