import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

/** What a person should know before they report a character. */
export function ReportAdvice() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <View style={styles.advice}>
      <ThemedText variant="h14">
        {translations['BestChallengeChatbotReportModal.description-title']}
      </ThemedText>
      {(['report.description1', 'report.description2'] as const).map((key) => (
        <View key={key} style={styles.line}>
          <ThemedText variant="p12" color={tokens['text-grayscale-secondary']}>
            •
          </ThemedText>
          <ThemedText
            variant="p12"
            color={tokens['text-grayscale-secondary']}
            style={styles.sentence}
          >
            {translations[key]}
          </ThemedText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  advice: { gap: 6 },
  line: { flexDirection: 'row', gap: 6 },
  sentence: { flex: 1 },
});
