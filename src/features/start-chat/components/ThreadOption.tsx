import { StyleSheet, View } from 'react-native';

import type { ChatbotThread } from '@/api/threads/contract';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { threadPreview } from '@/entities/room/threadPreview';
import { useThreadTitle } from '@/entities/room/useThreadTitle';
import { useTranslations } from '@/i18n/useTranslations';
import { ChoiceRow } from '@/ui/controls/ChoiceRow';
import { PlainIntimacyLevelBadge } from '@/ui/controls/PlainIntimacyLevelBadge';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type ThreadOptionProps = {
  thread: ChatbotThread;
  isSelected: boolean;
  onSelect: () => void;
};

/** An existing chat that the person can continue. */
export function ThreadOption({ thread, isSelected, onSelect }: ThreadOptionProps) {
  const texts = useTranslations();
  const { tokens } = useAppearance();
  const { title } = useThreadTitle(thread);
  const { chatbotId, chatbotImageUrl, intimacyLevel } = thread;
  return (
    <ChoiceRow
      isChosen={isSelected}
      onChoose={onSelect}
      picture={<ChatbotIcon chatbotId={chatbotId} chatbotImageUrl={chatbotImageUrl} size={60} />}
      title={
        <View style={styles.nameLine}>
          <ThemedText variant="Bd16" numberOfLines={1} style={styles.name}>
            {title}
          </ThemedText>
          {intimacyLevel ? <PlainIntimacyLevelBadge intimacyLevel={intimacyLevel} /> : null}
        </View>
      }
      text={
        <ThemedText variant="Bd13" color={tokens['text-grayscale-secondary']} numberOfLines={2}>
          {threadPreview(thread, texts)}
        </ThemedText>
      }
    />
  );
}

const styles = StyleSheet.create({
  nameLine: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
