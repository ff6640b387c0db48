/*
 * Shows the tickets won in a tinted box, with a note about their expiry below. Where the number
 * stands relative to the word depends on the app's language, and in some languages it is absent.
 */
import { StyleSheet, View } from 'react-native';

import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import type { LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';

import { TicketIcon } from '../components/TicketIcon';

/**
 * The place of the number of tickets, before or after the word. All other languages leave out the
 * number.
 */
const countPlaces: Partial<Record<LanguageCode, 'before' | 'after'>> = {
  en: 'before',
  ko: 'after',
  ja: 'after',
  zh_CN: 'after',
  zh_Hant_TW: 'after',
};

/** Shows what the person has won. */
export function RoulettePrize({ tickets }: { tickets: number }) {
  const { translations, appLanguage } = useTranslations();
  // Undefined for a language that is not in the table; then neither condition below holds and the
  // number is left out.
  const place = countPlaces[appLanguage];
  const count = (
    <ThemedText variant="h16">
      {fillPlaceholders(translations['app.chat-ticket.count'], { amount: tickets })}
    </ThemedText>
  );
  // For 3 tickets, English gives icon, number, word; Korean gives icon, word, number; a language
  // outside the table gives icon and word.
  return (
    <View style={styles.box}>
      <View style={styles.prize}>
        <TicketIcon size={24} />
        {place === 'before' && count}
        <ThemedText variant="p16">{translations['chat.ticket']}</ThemedText>
        {place === 'after' && count}
      </View>
      <ThemedText variant="Bd14" style={styles.expiry}>
        {translations['app.roulette.expiry']}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 16 },
  prize: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 16,
    borderRadius: 10,
    backgroundColor: hexToRGBA(Palette.pink._100, 0.05),
  },
  expiry: { textAlign: 'center' },
});
