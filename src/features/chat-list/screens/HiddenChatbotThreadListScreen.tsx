import { StyleSheet } from 'react-native';

import { useMyChatbotThreadsByStatus } from '@/api/threads/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { Divider } from '@/ui/layout/Divider';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { ThreadList } from '../components/ThreadList';

export function HiddenChatbotThreadListScreen() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const { data, error, refetch } = useMyChatbotThreadsByStatus();
  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['app.HiddenChatbotThreadListScreen.title']}
        leftComponent={<BackButton />}
      />
      <ThemedText
        variant="Bd13"
        color={tokens['text-grayscale-tertiary']}
        style={[styles.text, styles.description]}
      >
        {translations['app.HiddenChatbotThreadListScreen.description']}
      </ThemedText>
      <Divider />
      <ThreadList
        threads={data?.hiddenChatbotThreads}
        error={error}
        refresh={refetch}
        empty={
          <ThemedText variant="Bd16" style={[styles.text, styles.nothing]}>
            {translations['app.HiddenChatbotThreadListScreen.emptyMessage']}
          </ThemedText>
        }
      />
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', paddingHorizontal: 24 },
  description: { paddingBottom: 16 },
  nothing: { paddingVertical: 120 },
});
