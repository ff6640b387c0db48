import { StyleSheet, View } from 'react-native';

import type { UserMultiProfile } from '@/api/personas/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

const MOST_PERSONAS = 10;

type MultiProfileCreateButtonProps = {
  myMultiProfiles: readonly UserMultiProfile[];
};

export function MultiProfileCreateButton({ myMultiProfiles }: MultiProfileCreateButtonProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const isFull = myMultiProfiles.length >= MOST_PERSONAS;
  return (
    <Touchable
      disabled={isFull}
      onPress={() => navigation.navigate('UserMultiProfileForm')}
      style={[styles.row, isFull && styles.full]}
    >
      <View style={[styles.circle, { backgroundColor: tokens['base-grayscale-light'] }]}>
        <SvgIcon name="plus" size={20} />
      </View>
      <ThemedText variant="Bd16" style={styles.text}>
        {`${translations['multiprofile.add.new.title']} (${myMultiProfiles.length}/${MOST_PERSONAS})`}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  full: { opacity: 0.5 },
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
  text: { flex: 1 },
});
