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
import { ExpandableText } from './ExpandableText';
import { PlainIntimacyLevelBadge } from './PlainIntimacyLevelBadge';
import { Skeleton } from './Skeleton';
import { useSoundPlay } from './useSoundPlay';

const nothing = () => {};
const picture = `${CDN_IMAGE_URL}AppIcon.png`;

function Texts() {
  const { translations } = useTranslations();
  const long = translations['verified_user.modal.description'].repeat(2);
  return (
    <>
      <Sample name="2 lines">
        <ExpandableText numberOfLines={2}>{long}</ExpandableText>
      </Sample>
      <Sample name="3 lines, large, at the right, no arrow">
        <ExpandableText numberOfLines={3} variant="p18" moreTextAlign="right" showChevron={false}>
          {long}
        </ExpandableText>
      </Sample>
      <Sample name="6 lines, all fits">
        <ExpandableText numberOfLines={6}>{translations['ui.empty']}</ExpandableText>
      </Sample>
    </>
  );
}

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

const Levels = () => (
  <Sample name="1 to 5, pressable, large" isRow>
    {[1, 2, 3, 4, 5].map((level) => (
      <PlainIntimacyLevelBadge key={level} intimacyLevel={level} />
    ))}
    <PlainIntimacyLevelBadge intimacyLevel={3} onPress={nothing} />
    <PlainIntimacyLevelBadge intimacyLevel={3} size={14} />
  </Sample>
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
  { title: 'ExpandableText', render: () => <Texts /> },
  { title: 'AppLogo, BlurImage', render: () => <Pictures /> },
  { title: 'PlainIntimacyLevelBadge', render: () => <Levels /> },
  { title: 'CustomActivityIndicator', render: () => <Waits /> },
  { title: 'Skeleton', render: () => <Skeletons /> },
  { title: 'useSoundPlay', render: () => <Sound /> },
];
