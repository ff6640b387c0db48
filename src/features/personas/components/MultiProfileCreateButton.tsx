import { StyleSheet, View } from 'react-native';

import type { UserMultiProfile } from '@/api/personas/contract';
import { withBrackets } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { Row } from '@/ui/controls/Row';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useAppearance } from '@/ui/theme/useAppearance';

const MOST_PERSONAS = 10;

type MultiProfileCreateButtonProps = {
  myMultiProfiles: readonly UserMultiProfile[];
};

export function MultiProfileCreateButton({ myMultiProfiles }: MultiProfileCreateButtonProps) {
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const isFull = myMultiProfiles.length >= MOST_PERSONAS;
  return (
    <Row
      disabled={isFull}
      onPress={() => navigation.navigate('UserMultiProfileForm')}
      picture={
        <View style={[styles.circle, { backgroundColor: tokens['base-grayscale-light'] }]}>
          <SvgIcon name="plus" size={20} />
        </View>
      }
      title={withBrackets(
        appLanguage,
        translations['multiprofile.add.new.title'],
        `${myMultiProfiles.length}/${MOST_PERSONAS}`,
      )}
      style={[styles.row, isFull && styles.full]}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingVertical: 12 },
  full: { opacity: 0.5 },
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
});
