import { View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import type { GallerySection } from '@/ui/layout/GallerySection';

import { AlertBanner } from './components/AlertBanner';

function Banners() {
  const { translations } = useTranslations();
  const title = translations['ui.notice'];
  const description = translations['multiProfile.basicInfo.placeholder'];
  return (
    <View style={{ gap: 12, marginHorizontal: -20 }}>
      <AlertBanner title={title} description={description} iconName="info-circle" />
      <AlertBanner
        title={title}
        description={description}
        bold
        variant="variant2"
        iconName="chevron-right"
        onPress={() => {}}
      />
      <AlertBanner title={title} />
    </View>
  );
}

export const gallery: GallerySection[] = [{ title: 'AlertBanner', render: () => <Banners /> }];
