/*
 * Picks the picture for the app's language and hands it to the general banner, together with its
 * proportions and a label.
 */
import { StyleSheet } from 'react-native';

import type { TranslatedPicture } from '@/api/rewards/benefitFactory';
import { PictureBanner } from '@/features/economy/banners/PictureBanner';
import { useTranslations } from '@/i18n/useTranslations';

type TranslatedBannerProps = {
  picture: TranslatedPicture | undefined;
  label: string;
  /**
   * Changes the opacity and nothing else: a faded banner still reacts to presses.
   */
  isFaded?: boolean;
  onPress: () => unknown;
};

/** A picture with a text in the person's language. A press leads somewhere. */
export function TranslatedBanner({ picture, label, isFaded, onPress }: TranslatedBannerProps) {
  // There is no fallback to another language. If the picture or its translation is missing, `uri`
  // is undefined.
  const { appLanguage } = useTranslations();
  return (
    <PictureBanner
      uri={picture?.[appLanguage]?.src}
      aspectRatio={picture?.aspectRatio}
      label={label}
      onPress={onPress}
      style={[styles.banner, isFaded && styles.faded]}
    />
  );
}

const styles = StyleSheet.create({ banner: { borderRadius: 20 }, faded: { opacity: 0.5 } });
