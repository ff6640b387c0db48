import { StyleSheet } from 'react-native';

import { useMyChatbotThreadsByStatus } from '@/api/threads/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { Divider } from '@/ui/layout/Divider';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { ListNotice } from '@/ui/lists/ListNotice';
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
        style={styles.description}
      >
        {translations['app.HiddenChatbotThreadListScreen.description']}
      </ThemedText>
      <Divider />
      {data?.hiddenChatbotThreads.length === 0 ? (
        <ListNotice
          text={translations['app.HiddenChatbotThreadListScreen.emptyMessage']}
          isCentred
        />
      ) : (
        <ThreadList threads={data?.hiddenChatbotThreads} error={error} refresh={refetch} />
      )}
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  description: { paddingHorizontal: 24, paddingBottom: 16, textAlign: 'center' },
});
