import { View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';

export function HomeScreen() {
  const { translations } = useTranslations();
  return (
    <View style={{ flex: 1, padding: 24 }}>
      <ThemedText role="heading">{translations.home}</ThemedText>
    </View>
  );
}
