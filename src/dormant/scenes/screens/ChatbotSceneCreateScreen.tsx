import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { LabeledInput } from '@/ui/controls/LabeledInput';
import { useLeaveQuestion } from '@/ui/dialogs/useLeaveQuestion';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { FormScroll } from '@/ui/layout/FormScroll';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { RoomAppearance } from '@/ui/theme/RoomAppearance';
import { useAppearance } from '@/ui/theme/useAppearance';

import {
  useGenerateChatbotThreadSituationScript,
  useStartSceneMutation,
} from '../api/scenes/mutations';
import { type SituationDraft, SituationGenerator } from '../components/SituationGenerator';

/** Starts a scene. The service writes its situation from one line. */
export function ChatbotSceneCreateScreen() {
  const { threadId } = useScreenParams('ChatbotSceneCreate');
  return (
    <RoomAppearance threadId={threadId}>
      <SceneForm threadId={threadId} />
    </RoomAppearance>
  );
}

function SceneForm({ threadId }: { threadId: string }) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const [title, setTitle] = useState('');
  useLeaveQuestion(title !== '');
  const writing = useGenerateChatbotThreadSituationScript();
  const { mutateAsync: startScene } = useStartSceneMutation();
  const [written, setWritten] = useState<SituationDraft>();
  const unwritten = {
    id: 0,
    status: writing.isPending ? 'PENDING' : 'ERROR',
    content: '',
  } as const;

  async function write(situation: string) {
    try {
      const { situationScript } = await writing.mutateAsync({ threadId, situation, title });
      setWritten({ id: Date.now(), status: 'SUCCESS', content: situationScript });
    } catch (error) {
      // The first failure is shown in place of the situation. After later failures, the earlier
      // situation stays.
      if (written) throw error;
    }
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader leftComponent={<BackButton />} />
      <FormScroll contentContainerStyle={styles.page}>
        <View style={styles.words}>
          <ThemedText role="heading" variant="h20">
            {translations['scene.create_scene_screen.title']}
          </ThemedText>
          <ThemedText variant="p14" color={tokens['text-grayscale-secondary']}>
            {translations['scene.create_scene_screen.description'].trim()}
          </ThemedText>
        </View>
        <LabeledInput
          label={translations['scene.create_scene_screen.title_input.label']}
          placeholder={translations['scene.create_scene_screen.title_input.placeholder']}
          value={title}
          onChangeText={setTitle}
        />
        <SituationGenerator
          subjectLabel={translations['scene.create_scene_screen.subject_input.label']}
          subjectPlaceholder={translations['scene.create_scene_screen.subject_input.placeholder']}
          generateTitle={translations['scene.createDraft.button.title']}
          onGenerate={write}
          isGenerating={writing.isPending}
          draft={written ?? (writing.isIdle ? undefined : unwritten)}
          sendTitle={translations['app.ChatbotGeneratedScriptScreen.button.apply']}
          sendIconName="play-circle"
          onSend={(situationScript) => startScene({ threadId, situationScript, title })}
        />
      </FormScroll>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 20 },
  words: { gap: 8 },
});
