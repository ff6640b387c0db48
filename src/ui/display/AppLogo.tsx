import type { ImageStyle, StyleProp } from 'react-native';

import type { LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { CDN_IMAGE_URL } from '@/platform/settings';
import { RemoteImage } from './RemoteImage';

type AppLogoProps = {
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
};

const files: Readonly<Partial<Record<LanguageCode, string>>> = {
  ko: 'AppIcon.png',
  ja: 'AppIconJP.png',
  zh_Hant_TW: 'AppIconTW.png',
  zh_CN: 'AppIconTW.png',
  th: 'AppIconTH.png',
};

/** The app's name as a picture, in the script of the language. */
export function AppLogo({ width = 200, height = 133, style }: AppLogoProps) {
  const { appLanguage } = useTranslations();
  return (
    <RemoteImage
      uri={`${CDN_IMAGE_URL}${files[appLanguage] ?? 'AppIconEN.png'}`}
      fit="contain"
      style={[{ width, height }, style]}
    />
  );
}
