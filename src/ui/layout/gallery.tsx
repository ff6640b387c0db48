import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';
import { BackButton } from './BackButton';
import { Divider } from './Divider';
import type { GallerySection } from './GallerySection';
import { IconPage } from './IconPage';
import { NotificationBadge } from './NotificationBadge';
import { Sample } from './Sample';
import { ScreenHeader } from './ScreenHeader';
import { TabSwitch } from './TabSwitch';
import { UnreadCount } from './UnreadCount';

const nothing = () => {};

function Headers() {
  const { translations } = useTranslations();
  const back = <BackButton force />;
  return (
    <>
      <Sample name="title and arrow">
        <ScreenHeader title={translations['ui.notice']} leftComponent={back} />
      </Sample>
      <Sample name="long title, button at the right">
        <ScreenHeader
          title={translations['multiProfile.basicInfo.placeholder']}
          leftComponent={back}
          rightComponent={
            <IconButton
              variant="naked"
              size={24}
              name="more"
              label={translations['ui.menu']}
              onPress={nothing}
            />
          }
        />
      </Sample>
      <Sample name="own title, nothing else">
        <ScreenHeader titleComponent={<SvgIcon name="sorrelwick" size={32} />} />
      </Sample>
      <Sample name="back button: down, with a text" isRow>
        <BackButton force arrowDirection="down" />
        <BackButton force text={translations['ui.back']} />
      </Sample>
    </>
  );
}

function Tabs() {
  const { translations } = useTranslations();
  const tabs = ['ui.character', 'ui.notice', 'ui.options'] as const;
  const [tab, setTab] = useState<(typeof tabs)[number]>('ui.notice');
  const common = {
    tabs,
    activated: tab,
    onPressTab: setTab,
    tabNameTransform: (key: (typeof tabs)[number]) => translations[key],
  };
  return (
    <>
      <Sample name="equal shares">
        <TabSwitch {...common} style={{ height: 50 }} />
      </Sample>
      <Sample name="widths of the labels, dark">
        <View style={{ backgroundColor: Palette.base._100 }}>
          <TabSwitch {...common} size="small" theme="dark" style={{ height: 50 }} />
        </View>
      </Sample>
    </>
  );
}

const Marks = () => (
  <>
    <Sample name="unread: plain, with a border, large, counted" isRow>
      <View>
        <SvgIcon name="bell" size={24} />
        <NotificationBadge />
      </View>
      <View>
        <SvgIcon name="bell" size={24} />
        <NotificationBadge borderVariant="border" />
      </View>
      <View>
        <SvgIcon name="bell" size={24} />
        <NotificationBadge size={12} />
      </View>
      <UnreadCount count={1} />
      <UnreadCount count={120} />
    </Sample>
    <Sample name="divider: 1, 12">
      <View style={{ gap: 12 }}>
        <ThemedText variant="p12">1</ThemedText>
        <Divider />
        <ThemedText variant="p12">12</ThemedText>
        <Divider height={12} />
      </View>
    </Sample>
  </>
);

function Page() {
  const { translations } = useTranslations();
  return (
    <IconPage
      icon="lock"
      title={translations['ui.notice']}
      mark={<NotificationBadge />}
      text={translations['multiProfile.basicInfo.placeholder']}
    />
  );
}

export const gallery: GallerySection[] = [
  { title: 'ScreenHeader, BackButton', render: () => <Headers /> },
  { title: 'TabSwitch', render: () => <Tabs /> },
  { title: 'NotificationBadge, UnreadCount, Divider', render: () => <Marks /> },
  { title: 'IconPage', render: () => <Page /> },
];
