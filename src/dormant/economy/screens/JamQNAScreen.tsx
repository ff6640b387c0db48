/*
 * Explains what jam is worth by listing an amount for each language, with a note above and below
 * the list. The screen holds no state and requests nothing itself: the languages come from
 * `getLanguageCodeList`, and `LanguagePointAmountText` gets just a language and shows the amount
 * for it. The words come partly from the translations and partly from `economyTexts`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { LanguagePointAmountText } from '@/entities/wallet/LanguagePointAmountText';
import { economyTexts } from '@/features/economy/texts';
import { getLanguageCodeList, getLanguageText } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { Row } from '@/ui/controls/Row';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

/**
 * Each language code is the React key of its row, so the list must not contain a code twice. The
 * code also serves as the title if the language has no name.
 */
export function JamQNAScreen() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={translations['jamqnascreen.title']} leftComponent={<BackButton />} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.heading}>
          <ThemedText variant="h20" color={tokens['text-pink-primary']}>
            {translations['jamqnascreen.subtitle']}
          </ThemedText>
          <SvgIcon name="jam" size={24} />
        </View>
        <Note>{economyTexts.shop.jamPerLanguage}</Note>
        <View>
          {getLanguageCodeList().map((language) => (
            <Row
              key={language}
              title={getLanguageText(language) ?? language}
              end={
                <View style={styles.amount}>
                  <LanguagePointAmountText language={language} />
                  <SvgIcon name="jam" size={20} />
                </View>
              }
            />
          ))}
        </View>
        <Note>{translations['jamqnascreen.notice2']}</Note>
        <Row
          title={translations['settings.individual_inquiry']}
          end={<SvgIcon name="external" size={20} />}
        />
      </ScrollView>
    </AppearanceSafeArea>
  );
}

/**
 * One bulleted paragraph. It reads the appearance itself, so callers pass only the words.
 */
function Note({ children }: { children: ReactNode }) {
  const { tokens } = useAppearance();
  return (
    <View style={styles.note}>
      <View style={[styles.dot, { backgroundColor: tokens['base-grayscale-semiStrong'] }]} />
      <ThemedText variant="p16" style={styles.words}>
        {children}
      </ThemedText>
    </View>
  );
}

/**
 * The dot is a 4 by 4 square with a radius of 2, which makes a circle. Its top margin of 8 puts
 * its centre 10 points below the top of the note, so it stays beside the first line when the words
 * wrap. `flex: 1` on the words limits them to the width that the dot leaves; without it, long text
 * could run past the edge of the row.
 */
const styles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  note: { flexDirection: 'row', gap: 8 },
  dot: { width: 4, height: 4, marginTop: 8, borderRadius: 2 },
  words: { flex: 1 },
});
