import { View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { CDN_BASE_URL, CDN_IMAGE_URL } from '@/platform/settings';
import { Button } from '@/ui/controls/Button';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { Palette } from '@/ui/theme/palette';
import { AppLogo } from './AppLogo';
import { BlurImage } from './BlurImage';
import { Skeleton } from './Skeleton';
import { useSoundPlay } from './useSoundPlay';

const picture = `${CDN_IMAGE_URL}AppIcon.png`;

const Pictures = () => (
  <Sample name="logo; blurred: light, dark, 2" isRow>
    <AppLogo width={100} height={66} />
    <BlurImage imageUrl={picture} style={{ width: 70, height: 90 }} />
    <BlurImage imageUrl={picture} blurType="dark" style={{ width: 70, height: 90 }} />
    <BlurImage imageUrl={picture} blurAmount={2} style={{ width: 70, height: 90 }} />
  </Sample>
);

const Skeletons = () => (
  <View style={{ gap: 10 }}>
    <Skeleton width={44} height={44} style={{ borderRadius: 22 }} />
    <Skeleton width="100%" height={16} style={{ borderRadius: 4 }} />
    <Skeleton width="50%" height={16} style={{ borderRadius: 4 }} />
  </View>
);

function Waits() {
  const { translations } = useTranslations();
  return (
    <Sample name="coloured, with a text" isRow>
      <CustomActivityIndicator loading absoluteFill={false} />
      <CustomActivityIndicator
        loading
        absoluteFill={false}
        size={24}
        iconColor={Palette.pink._100}
        text={translations['ui.loading']}
      />
    </Sample>
  );
}

function Sound() {
  const { translations } = useTranslations();
  const { isPlaying, toggleSound } = useSoundPlay();
  return (
    <Button onPress={() => toggleSound(`${CDN_BASE_URL}voices/vex.wav`)}>
      {translations[isPlaying ? 'ui.stop' : 'ui.play']}
    </Button>
  );
}

export const gallery: GallerySection[] = [
  { title: 'AppLogo, BlurImage', render: () => <Pictures /> },
  { title: 'CustomActivityIndicator', render: () => <Waits /> },
  { title: 'Skeleton', render: () => <Skeletons /> },
  { title: 'useSoundPlay', render: () => <Sound /> },
];
