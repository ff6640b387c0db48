import { StyleSheet } from 'react-native';

import type { MessageOrder } from '@/api/messages/contract';
import type { TextKey } from '@/i18n/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
import { Touchable } from '@/ui/controls/Touchable';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type SortSwitchProps = {
  order: MessageOrder;
  onChange: (order: MessageOrder) => void;
};

/** The oldest or the newest bookmarks first. */
export function SortSwitch({ order, onChange }: SortSwitchProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();

  const choice = (value: MessageOrder, key: TextKey) => (
    <Touchable role="radio" aria-checked={order === value} onPress={() => onChange(value)}>
      <ThemedText
        variant="p13"
        color={tokens[order === value ? 'text-pink-primary' : 'text-grayscale-tertiary']}
      >
        {translations[key]}
      </ThemedText>
    </Touchable>
  );
  return (
    <ChoiceGroup style={styles.switch}>
      {choice('asc', 'chatbotThreadBookmarks.sort.oldest')}
      <ThemedText aria-hidden variant="p13" color={tokens['text-grayscale-tertiary']}>
        |
      </ThemedText>
      {choice('desc', 'chatbotThreadBookmarks.sort.newest')}
    </ChoiceGroup>
  );
}

const styles = StyleSheet.create({
  switch: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
});
