import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import { serviceTime } from '@/api/client/serviceTime';
import { ChatbotName } from '@/entities/character/ChatbotName';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { screenHeaderRow } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

import { useUpdateChatbotSubThread } from '../api/sub-threads/mutations';
import { useChatbotSituation, useChatbotSubThread } from '../api/sub-threads/queries';
import { RunConversation } from '../components/RunConversation';
import { RUN_BLUE } from '../hooks/useRunLook';

/** One run through a situation. The person takes part by choosing answers. */
export function ChatbotSubThreadScreen() {
  const { subThreadId } = useScreenParams('ChatbotSubThread');
  const { data: run, isLoading } = useChatbotSubThread(subThreadId);
  const chatbotId = run?.chatbotId ?? '';
  const { data: chatbot, isLoading: isMeeting, isFetched } = useChatbotById({ chatbotId });
  const situation = useChatbotSituation(run?.chatbotSituationId ?? '');
  useVisitMarks(subThreadId);

  return (
    <AppearanceSafeArea style={styles.screen}>
      <View style={styles.header}>
        <BackButton />
        {chatbot && (
          <ChatbotName role="heading" chatbotId={chatbotId} variant="h16" style={styles.name} />
        )}
      </View>
      {isLoading || situation.isLoading || (isMeeting && !isFetched) ? (
        <CustomActivityIndicator loading absoluteFill={false} style={styles.loading} />
      ) : (
        <>
          {situation.data && (
            <ThemedText variant="h16" color={Palette.base._0} style={styles.goal}>
              {`${situation.data.goal}!`}
            </ThemedText>
          )}
          <RunConversation subThreadId={subThreadId} run={run} />
        </>
      )}
    </AppearanceSafeArea>
  );
}

/** Tells the service when the person comes, and when they leave. */
function useVisitMarks(subThreadId: string) {
  const { mutate: updateRun } = useUpdateChatbotSubThread();
  const mark = useEffectEvent(() =>
    updateRun({ subThreadId, data: { lastReadAt: new Date(serviceTime()) } }),
  );
  useEffect(() => {
    mark();
    return () => mark();
  }, []);
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Palette.bg.gray },
  header: { ...screenHeaderRow, gap: 12 },
  name: { flexShrink: 1 },
  goal: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    textAlign: 'center',
    backgroundColor: RUN_BLUE,
  },
  loading: { flex: 1 },
});
