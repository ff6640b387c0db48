import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';

import type { ChatbotSubThread, ChatbotSubThreadStatus } from '@/api/sub-threads/records';
import { Row } from '@/ui/controls/Row';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListScreen } from '@/ui/lists/ListScreen';
import { ThemedText } from '@/ui/text/ThemedText';
import { legible } from '@/ui/theme/legible';

import { useChatbotSituations, useMyChatbotSubThreadsBy } from '../api/sub-threads/queries';
import { statusLooks } from '../runStatus';
import { runTexts } from '../texts';

const finished: ChatbotSubThreadStatus[] = ['COMPLETED', 'FAILED'];

/** The finished runs with one character. */
export function ChatbotSubThreadHistoryScreen() {
  const { chatbotId } = useScreenParams('ChatbotSubThreadHistory');
  const runs = useMyChatbotSubThreadsBy({ status: finished });
  const situations = useChatbotSituations(chatbotId);

  const titles = new Map(situations.data?.map(({ id, title }) => [id, title]));
  const rows = runs.data
    ?.filter((run) => run.chatbotId === chatbotId && titles.has(run.chatbotSituationId))
    .map((run) => ({ ...run, title: titles.get(run.chatbotSituationId) ?? '' }));

  async function refresh() {
    const answers = await Promise.all([runs.refetch(), situations.refetch()]);
    return { error: answers.find(({ error }) => error)?.error };
  }
  return (
    <ListScreen
      title={runTexts.history}
      items={situations.data && rows}
      error={runs.error ?? situations.error}
      refresh={refresh}
      renderItem={renderRun}
      itemHeight={84}
    />
  );
}

type FinishedRun = ChatbotSubThread & { title: string };

const renderRun = (run: FinishedRun) => <RunRow run={run} />;

function RunRow({ run }: { run: FinishedRun }) {
  const navigation = useScreenNavigation();
  const { label, color, tint } = statusLooks[run.status];
  return (
    <Row
      title={
        <ThemedText variant="h16" numberOfLines={2}>
          {run.title}
        </ThemedText>
      }
      text={
        <ThemedText variant="Cp12">{dayjs(run.createdAt).format('YYYY-MM-DD HH:mm')}</ThemedText>
      }
      end={
        <ThemedText variant="h14" color={legible(color, tint)}>
          {label}
        </ThemedText>
      }
      onPress={() => navigation.navigate('ChatbotSubThread', { subThreadId: run.id })}
      style={[styles.row, { backgroundColor: tint }]}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    marginHorizontal: 20,
    marginBottom: 10,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 12,
  },
});
