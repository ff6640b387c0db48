/*
 * Loads a character by its id and shows picture and name as one button that opens the chat. The
 * button is disabled as long as there is no character, which includes a failed load.
 */
import { StyleSheet } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import { ChatbotPicture } from '@/entities/character/ChatbotPicture';
import { getChatbotImageUrl } from '@/entities/character/getChatbotImageUrl';
import { getChatbotName } from '@/entities/character/useChatbotName';
import { useEnterExistingChatbotThread } from '@/features/start-chat';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

/** A character of a novel. A press opens the chat with it. */
export function ChatbotCharacter({ chatbotId }: { chatbotId: string }) {
  const { appLanguage } = useTranslations();
  const { data: chatbot, isPending } = useChatbotById({ chatbotId });
  const { handleEnterChattingThread } = useEnterExistingChatbotThread({ chatbotId });
  // The || also replaces an empty name. While the query is pending this is already 'Unknown', so
  // the text below checks isPending and stays blank until the answer is known.
  const name = getChatbotName(chatbot, appLanguage) || 'Unknown';
  return (
    <Touchable disabled={!chatbot} onPress={handleEnterChattingThread} style={styles.character}>
      <ChatbotPicture uri={getChatbotImageUrl(chatbot)} size={64} />
      <ThemedText variant="h14" color={Palette.base._0} numberOfLines={2} style={styles.name}>
        {isPending ? '' : name}
      </ThemedText>
    </Touchable>
  );
}

/**
 * The fixed width makes a long name wrap under the picture of 64 instead of widening the item.
 */
const styles = StyleSheet.create({
  character: { alignItems: 'center', gap: 8, width: 72 },
  // Two lines, so that nothing below moves when the names are loaded.
  name: { minHeight: 34, textAlign: 'center' },
});
