import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { composerPill, FirstSceneComposer } from '@/entities/first-scene/FirstSceneComposer';
import { useCreateNewThread } from '@/features/start-chat';
import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { Input } from '@/ui/controls/Input';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { Palette } from '@/ui/theme/palette';

import { useCreateThreadTypingMessage } from '../hooks/useCreateThreadTypingMessage';

/**
 * The field with which people enter a first scene. It opens a new chat, whose text field contains
 * the text from here.
 */
export function RecommendationComposer({ chatbotId }: { chatbotId: string }) {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  // In the text field version, isLoading disables the send button, so that a second press during
  // the creation does not start another thread.
  const { isLoading, handleCreateNewThread } = useCreateNewThread({ chatbotId });
  const { handleChangeText } = useCreateThreadTypingMessage();
  const [text, setText] = useState('');

  // The thread has to exist first, because the text is stored under its id. The text is handed
  // over before the navigation, so it is already there when the new screen opens.
  async function enter() {
    const threadId = await handleCreateNewThread();
    // Without a thread, the person stays here and the typed text is kept for another try.
    if (!threadId) return;
    handleChangeText({ threadId, text });
    setText('');
    navigation.navigate('ChatbotThread', { threadId });
  }

  // On Android, the keyboard would cover the scene, so people write in the new chat.
  if (Platform.OS === 'android') return <FirstSceneComposer onPress={enter} />;
  return (
    <Input
      multiline
      size="unstyled"
      status="unstyled"
      value={text}
      onChangeText={setText}
      placeholder={translations['app.recommendation.input.placeholder']}
      placeholderTextColor={Palette.base._30}
      accessoryRight={
        <IconButton
          name="send"
          label={translations['ui.send']}
          variant="naked"
          size={24}
          color={Palette.pink._100}
          disabled={text === '' || isLoading}
          onPress={enter}
        />
      }
      style={styles.text}
      containerStyle={[composerPill, styles.pill]}
    />
  );
}

/**
 * The pill is applied after the shared composerPill and so sets the final corner radius. The
 * limited height makes a long text scroll instead of covering the scene.
 */
const styles = StyleSheet.create({
  pill: { borderRadius: 20 },
  text: { maxHeight: 60, color: Palette.base._0 },
});
