import { getLanguageImage } from '@/i18n/languageImages';
import type { LanguageChoice } from '@/i18n/languageName';

import { RemoteImage } from './RemoteImage';

type LanguageFlagProps = { code: LanguageChoice; size?: number };

export const LanguageFlag = ({ code, size = 24 }: LanguageFlagProps) => (
  <RemoteImage
    uri={getLanguageImage(code)?.uri}
    style={{ width: size, height: size, borderRadius: size / 2 }}
  />
);
