import { StyleSheet, View } from 'react-native';

import type { ChatbotScript } from '@/api/chatbot-scripts/records';
import { useChatbotName } from '@/entities/character/useChatbotName';
import { Button } from '@/ui/controls/Button';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListScreen } from '@/ui/lists/ListScreen';
import { ThemedText } from '@/ui/text/ThemedText';

import { useChatbotScripts } from '../api/chatbot-scripts/queries';
import { ChatbotScriptListItem } from '../components/ChatbotScriptListItem';
import { useLibraryActions } from '../hooks/useLibraryActions';
import { libraryTexts } from '../texts';

/** Situations that people have published for a character. The person can use them in a room. */
export function ChatbotScriptListScreen() {
  const { chatbotId, threadId } = useScreenParams('ChatbotScriptList');
  const scripts = useChatbotScripts({ chatbotId });
  const { publish, open } = useLibraryActions({ chatbotId, threadId });
  const renderScript = ({ id }: ChatbotScript) => (
    <ChatbotScriptListItem chatbotId={chatbotId} scriptId={id} onPressScript={open} />
  );
  return (
    <ListScreen
      {...scripts}
      title={libraryTexts.title}
      columns={2}
      itemHeight={170}
      renderItem={renderScript}
      keepsHeader
      header={
        <View style={styles.header}>
          <Button onPress={publish} style={styles.publish}>
            {libraryTexts.publish}
          </Button>
          <ThemedText role="heading" aria-level={2} variant="Hd20">
            {libraryTexts.heading}
          </ThemedText>
        </View>
      }
      empty={<NoScripts chatbotId={chatbotId} />}
    />
  );
}

function NoScripts({ chatbotId }: { chatbotId: string }) {
  const name = useChatbotName(chatbotId);
  return (
    <View style={styles.empty}>
      <ThemedText variant="h14" style={styles.centred}>
        {libraryTexts.empty}
      </ThemedText>
      <ThemedText variant="p12" style={styles.centred}>
        {name + libraryTexts.emptyAfterName}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 20, paddingVertical: 20, paddingHorizontal: 5 },
  publish: { borderRadius: 10 },
  empty: { gap: 10, paddingVertical: 64, paddingHorizontal: 20 },
  centred: { textAlign: 'center' },
});
