import { StyleSheet, View } from 'react-native';

import type { ChatMode } from '@/api/chat-modes/contract';
import type { ThreadSettings } from '@/api/threads/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { Chip } from '@/ui/controls/Chip';
import { JamBadge } from '@/ui/controls/JamBadge';
import type { OptionalElement } from '@/ui/controls/OptionalElement';
import { Radio } from '@/ui/controls/Radio';
import { Touchable } from '@/ui/controls/Touchable';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type ModeListItemProps = {
  mode: ChatMode;
  chatSetting: ThreadSettings;
  onPress: (chatSetting: ThreadSettings) => void;
  accessoryRight?: OptionalElement;
};

export function ModeListItem({ mode, chatSetting, onPress, accessoryRight }: ModeListItemProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const { id, title, description, price, promotionPrice, isMainType } = mode;
  const isChosen = id === chatSetting.modeId;
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={() => onPress({ modeId: id })}
      style={styles.row}
    >
      <View style={styles.texts}>
        <View style={styles.line}>
          <ThemedText variant="Hd16">{title}</ThemedText>
          {isMainType && (
            <Chip
              status="border"
              label={translations['app.chatbotThread.modeSelectModal.titleItem']}
            />
          )}
          {accessoryRight}
          {price ? <JamBadge size={16} amount={promotionPrice ?? price} prevPrice={price} /> : null}
        </View>
        {description ? (
          <ThemedText variant="Bd13" color={tokens['text-grayscale-tertiary']}>
            {description}
          </ThemedText>
        ) : null}
      </View>
      <Radio checked={isChosen} style={styles.mark} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  mark: { flexShrink: 0 },
});
