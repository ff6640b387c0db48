/*
 * Labels a sector with its number of tickets in a rounded pill, or with a plain text if its rule
 * gives none. The pills alternate between two looks along the wheel.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';
import { legible } from '@/ui/theme/legible';
import { Palette } from '@/ui/theme/palette';

import type { RouletteRule } from './rouletteItems';

/** The wheel does not grow with the letters, so they may not be larger than this. */
const LARGEST_TEXT = 1.1;

const onPink = legible(Palette.pink._100, Palette.pink._30);

/** The label of one sector of the wheel. */
export function RouletteReward({ rule, index }: { rule: RouletteRule; index: number }) {
  const { translations } = useTranslations();
  // Just a missing entry means no prize. A count of 0 would still be drawn as a pill.
  const count = rule.rewards?.TICKET;
  if (count === undefined) {
    // "No luck!"
    return (
      <ThemedText maxFontSizeMultiplier={LARGEST_TEXT} color={Palette.base._100}>
        꽝!
      </ThemedText>
    );
  }
  // Sectors 0, 2 and 4 are pink, 1 and 3 are whitish. With an odd number of sectors, the first and
  // the last are neighbors with the same parity.
  const isEven = index % 2 === 0;
  const color = isEven ? onPink : Palette.base._100;
  // The space is inside the template string because JSX drops spaces at the end of a line.
  return (
    <View style={[styles.pill, isEven && styles.pink]}>
      <ThemedText
        variant="p12"
        color={color}
        maxFontSizeMultiplier={LARGEST_TEXT}
        style={styles.text}
      >
        {`${translations['chat.ticket']} `}
        <ThemedText variant="h12" color={color} maxFontSizeMultiplier={LARGEST_TEXT}>
          {count}
        </ThemedText>
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    maxWidth: 80,
    paddingHorizontal: 12.5,
    paddingVertical: 5.5,
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  pink: { backgroundColor: Palette.pink._30 },
  text: { textAlign: 'center' },
});
