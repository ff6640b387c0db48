/*
 * Draws one event as a pressable card with two rows: the timeline with whatever the caller puts at
 * its right, then the title between an optional lock and an icon. The icon and its colour are
 * looked up by the event's scope. The card keeps no state, so a parent that wants a selectable row
 * passes the role, the checked state and a mark from outside.
 */
import { StyleSheet, View } from 'react-native';

import type { ChatbotEvent } from '@/api/chatbot-events/ChatbotEvent';
import { useTranslations } from '@/i18n/useTranslations';
import type { OptionalElement } from '@/ui/controls/OptionalElement';
import { Touchable, type TouchableProps } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { eventKinds } from '../eventKinds';

type ChatbotEventListItemProps = {
  /**
   * Without an item the card renders nothing, so a caller can pass a value that is not there yet.
   */
  item?: ChatbotEvent;
  /** If it is missing, people can only read the card. */
  handlePressItem?: () => unknown;
  rightComponent?: OptionalElement;
} & Pick<TouchableProps, 'role' | 'aria-checked' | 'style'>;

/** The outside of an event: its date and its title. */
export function ChatbotEventListItem({
  item,
  handlePressItem,
  rightComponent,
  style,
  ...touchable
}: ChatbotEventListItemProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  if (!item) return null;
  // This lookup reads the item and so must stay below the null check, while the hooks stay above
  // it because React needs the same hooks on every render. The color found here is a token name,
  // which is turned into a real colour through the tokens further down.
  const { icon, color } = eventKinds[item.scope];
  return (
    <Touchable
      {...touchable}
      onPress={handlePressItem}
      style={[styles.card, { backgroundColor: tokens['base-grayscale-shadow'] }, style]}
    >
      <View style={styles.line}>
        <ThemedText
          variant="Bd12"
          color={tokens['text-grayscale-tertiary']}
          numberOfLines={1}
          style={styles.words}
        >
          {item.timeline}
        </ThemedText>
        {rightComponent}
      </View>
      <View style={styles.line}>
        {item.isHidden && <SvgIcon name="lock" label={translations['ui.locked']} size={16} />}
        <ThemedText variant="Hd16" numberOfLines={1} style={styles.words}>
          {item.title}
        </ThemedText>
        <SvgIcon name={icon} size={20} color={tokens[color]} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', gap: 12, minHeight: 88, padding: 20, borderRadius: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
});
