import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useAppearance } from '@/ui/theme/useAppearance';

type PersonaPictureProps = {
  uri: string;
  onPress: () => unknown;
};

/** The picture of a persona, which a press replaces. */
export function PersonaPicture({ uri, onPress }: PersonaPictureProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <Touchable aria-label={translations['ui.add_photo']} onPress={onPress} style={styles.box}>
      {uri ? (
        <RemoteImage
          uri={uri}
          style={[styles.picture, { backgroundColor: tokens['base-etc-lightOrange'] }]}
        />
      ) : (
        <SvgIcon name="no-profile" size={100} />
      )}
      <View
        style={[
          styles.pencil,
          {
            borderColor: tokens['base-grayscale-semiLight'],
            backgroundColor: tokens['base-grayscale-background'],
          },
        ]}
      >
        <SvgIcon name="pencil" size={16} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center' },
  picture: { width: 100, height: 100, borderRadius: 50 },
  pencil: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 15,
  },
});
