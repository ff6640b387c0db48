import { StyleSheet, View } from 'react-native';

import type { ChatbotThread } from '@/api/threads/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { Radio } from '@/ui/controls/Radio';
import { Touchable } from '@/ui/controls/Touchable';
import { PlainIntimacyLevelBadge } from '@/ui/display/PlainIntimacyLevelBadge';
import { ChatbotIcon } from '@/ui/identity/ChatbotIcon';
import { ChatbotName } from '@/ui/identity/ChatbotName';
import { threadPreview } from '@/ui/identity/threadPreview';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type ThreadOptionProps = {
  thread: ChatbotThread;
  isSelected: boolean;
  onSelect: () => void;
};

/** One of the chats that a person can go on with. */
export function ThreadOption({ thread, isSelected, onSelect }: ThreadOptionProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const { chatbotId, chatbotImageUrl, intimacyLevel } = thread;
  return (
    <Touchable role="radio" aria-checked={isSelected} onPress={onSelect} style={styles.row}>
      <ChatbotIcon chatbotId={chatbotId} chatbotImageUrl={chatbotImageUrl} size={60} />
      <View style={styles.words}>
        <View style={styles.nameLine}>
          <ChatbotName chatbotId={chatbotId} variant="Hd16" numberOfLines={1} style={styles.name} />
          {intimacyLevel ? <PlainIntimacyLevelBadge intimacyLevel={intimacyLevel} /> : null}
        </View>
        <ThemedText variant="Bd13" color={tokens['text-grayscale-secondary']} numberOfLines={2}>
          {threadPreview(thread, translations)}
        </ThemedText>
      </View>
      <Radio checked={isSelected} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  words: { flex: 1, gap: 4 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
