import { StyleSheet } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Row } from '@/ui/controls/Row';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { createAsyncBottomSheetModal } from '@/ui/sheets/createAsyncBottomSheetModal';
import { SheetContent } from '@/ui/sheets/SheetContent';
import { ThemedText } from '@/ui/text/ThemedText';
import { legible } from '@/ui/theme/legible';
import { Palette } from '@/ui/theme/palette';

export const LINK_COLOR = legible('#77B4F0', Palette.base._0);

type Params = {
  socialNetworks: readonly { url: string }[];
};

function SocialNetworksModalBody({
  socialNetworks,
  resolveAndHide,
}: Params & AsyncModalProps<{ selectedUrl: string }>) {
  const { translations } = useTranslations();
  return (
    <SheetContent title={translations.link} titleVariant="h20" style={styles.sheet}>
      {socialNetworks.map(({ url }, position) => (
        <Row
          key={position}
          picture={<SvgIcon name="link" size={16} />}
          title={
            <ThemedText numberOfLines={1} color={LINK_COLOR} style={styles.address}>
              {url}
            </ThemedText>
          }
          onPress={url ? () => void resolveAndHide({ selectedUrl: url }) : undefined}
        />
      ))}
    </SheetContent>
  );
}

/** Lets the person choose one of somebody's links. */
export const SocialNetworksModal = createAsyncBottomSheetModal<Params, { selectedUrl: string }>(
  'SocialNetworksModal',
  SocialNetworksModalBody,
);

const styles = StyleSheet.create({
  sheet: { gap: 8 },
  address: { flexShrink: 1 },
});
