import { ScrollView } from 'react-native';

import { fixedTexts } from '@/i18n/fixedTexts';
import { SUPPORT_ADDRESS } from '@/platform/settings';
import { Row } from '@/ui/controls/Row';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';

import { Section } from '../components/Section';

const { contact, customerService } = fixedTexts.settings;

export const ContactUsScreen = () => (
  <AppearanceSafeArea>
    <ScreenHeader title={contact} leftComponent={<BackButton />} />
    <ScrollView>
      <Section title={customerService}>
        <Row title={SUPPORT_ADDRESS} />
      </Section>
    </ScrollView>
  </AppearanceSafeArea>
);
