import { ScrollView } from 'react-native';

import { SUPPORT_ADDRESS } from '@/platform/settings';
import { Row } from '@/ui/controls/Row';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';

import { Section } from '../components/Section';
import { settingsTexts } from '../texts';

const { contact, customerService } = settingsTexts.labels;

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
