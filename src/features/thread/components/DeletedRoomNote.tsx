import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useComposer, useComposerText } from '@/api/messages/useComposer';
import { useMessageRoad } from '@/api/messages/useMessageRoad';
import { useTranslations } from '@/i18n/useTranslations';
import { useHandleMessageCopy } from '@/ui/chat/useHandleMessageCopy';
import { Button } from '@/ui/controls/Button';
import { FormScroll } from '@/ui/layout/FormScroll';
import { ListNotice } from '@/ui/lists/ListNotice';
import { ThemedText } from '@/ui/text/ThemedText';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

/**
 * Takes the place of a room that was deleted. What was written there moves to the room that was begun
 * since; without one it can be copied.
 */
export function DeletedRoomNote({ threadId }: { threadId: string }) {
  const { translations } = useTranslations();
  const { screen } = useThreadAppTheme();
  const toast = useToast();
  const road = useMessageRoad();
  const { handleCopyText } = useHandleMessageCopy();
  useComposer(threadId);
  const texts = [useComposerText(threadId, 'environment'), useComposerText(threadId)];
  const message = texts.filter(Boolean).join('\n\n');

  const moveTexts = useEffectEvent(async () => {
    // Without an answer the text stays here, and moves the next time.
    const hasMoved = await road.moveTextsFrom(threadId).catch(() => false);
    if (hasMoved) toast.show({ message: translations['ui.thread.texts_moved'] });
  });
  useEffect(() => void moveTexts(), []);

  if (!message) {
    return <ListNotice text={translations['ui.thread.deleted']} isCentred />;
  }
  return (
    <FormScroll>
      <ListNotice text={translations['ui.thread.deleted']} />
      <View style={styles.rest}>
        <ThemedText
          selectable
          variant="p14"
          color={screen.text._10}
          style={[styles.text, { backgroundColor: screen.background._30 }]}
        >
          {message}
        </ThemedText>
        <Button size="M" onPress={() => handleCopyText({ message })}>
          {translations['copy_message.option']}
        </Button>
      </View>
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  rest: { gap: 16, paddingHorizontal: 20, paddingBottom: 24 },
  text: { borderRadius: 12, padding: 16 },
});
