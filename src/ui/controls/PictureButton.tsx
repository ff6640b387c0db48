import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { RemoteImage } from '@/ui/display/RemoteImage';
import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useAppearance } from '@/ui/theme/useAppearance';
import { Touchable } from './Touchable';

type PictureButtonProps = {
  uri?: string;
  onPress: () => unknown;
  size?: number;
  /** Stands where there is no picture yet. */
  emptyIcon?: IconName;
  status?: 'default' | 'danger';
};

/** The round picture of a person or a character in a form. A press replaces it. */
export function PictureButton({
  uri,
  onPress,
  size = 100,
  emptyIcon = 'no-profile',
  status = 'default',
}: PictureButtonProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const circle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    borderWidth: status === 'danger' ? 1 : 0,
    borderColor: tokens['base-status-error'],
    // The icon has a ground of its own.
    backgroundColor: uri ? tokens['base-etc-lightOrange'] : undefined,
  };
  const badge = {
    borderColor: tokens['base-grayscale-semiLight'],
    backgroundColor: tokens['base-grayscale-background'],
  };
  return (
    <Touchable aria-label={translations['ui.add_photo']} onPress={onPress} style={styles.button}>
      <View style={[styles.circle, circle]}>
        {uri ? (
          <RemoteImage uri={uri} style={StyleSheet.absoluteFill} />
        ) : (
          <SvgIcon name={emptyIcon} size={size} />
        )}
      </View>
      <View style={[styles.badge, badge]}>
        <SvgIcon name="pencil" size={16} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center' },
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  badge: {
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
