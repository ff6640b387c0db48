/*
 * Draws a box with a title and a text beside an info icon, and below them one line for each rule.
 * All words come from novelTexts; only the colors depend on the theme.
 */
import { StyleSheet, View } from 'react-native';

import { novelTexts } from '@/features/novels/texts';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

/**
 * Each rule has a text and a `least`, which is set in pink right after it on the same line. The
 * text is also the React key, so no two rules may share one.
 */
const { title, text, rules } = novelTexts.own.income;

/** Explains when an author can ask to be paid for a novel. */
export function SettlementApplyStandardBanner() {
  const { tokens } = useAppearance();
  const pink = tokens['text-pink-primary'];
  return (
    <View style={[styles.banner, { backgroundColor: tokens['base-grayscale-light'] }]}>
      <View style={styles.heading}>
        <SvgIcon name="info-circle" size={16} color={pink} />
        <View style={styles.words}>
          <ThemedText variant="h14" color={pink}>
            {title}
          </ThemedText>
          <ThemedText variant="p10">{text}</ThemedText>
        </View>
      </View>
      {rules.map((rule) => (
        <ThemedText key={rule.text} variant="p12">
          {rule.text}
          <ThemedText variant="p12" color={pink}>
            {rule.least}
          </ThemedText>
        </ThemedText>
      ))}
    </View>
  );
}

/**
 * The words take the width left by the icon, so long texts wrap beside it.
 */
const styles = StyleSheet.create({
  banner: { gap: 8, padding: 16, borderRadius: 16 },
  heading: { flexDirection: 'row', gap: 8 },
  words: { flex: 1, gap: 4 },
});
