/*
 * Shows the current number of tickets on a card, between the ticket icon and the word for the
 * unit. The number and the unit are separate texts because they differ in style and color.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useChatTicketStats } from '@/api/wallet/queries';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { TicketIcon } from './TicketIcon';

/** How many tickets the person has. */
export function ChatTicketStats({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { currentTicketCount } = useChatTicketStats();
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  // `containerStyle` comes last and so wins over the box's own style. The unit is taken from the
  // counting text by filling in an empty amount; `trim` removes the space that this can leave, so
  // a text like "3 tickets" yields just "tickets".
  return (
    <View style={[styles.box, containerStyle]}>
      <ThemedText variant="h16">{translations['app.roulette.screen.status']}</ThemedText>
      <View style={[styles.card, { backgroundColor: tokens['base-grayscale-light'] }]}>
        <TicketIcon size={16} />
        <ThemedText variant="h16" color={tokens['text-pink-primary']}>
          {currentTicketCount}
        </ThemedText>
        <ThemedText variant="p14" color={tokens['text-grayscale-tertiary']}>
          {fillPlaceholders(translations['app.chat-ticket.count'], { amount: '' }).trim()}
        </ThemedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8 },
  card: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 20, borderRadius: 20 },
});
