import { StyleSheet, View } from 'react-native';

import { type CounterForm, LengthCounter } from '@/ui/controls/LengthCounter';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type FieldRemarkProps = {
  /** What react-hook-form found. */
  error?: { message?: string };
  length: number;
  /** Without it the length is not shown. */
  limit?: number;
  counter?: CounterForm;
  inheritThreadTheme?: boolean;
};

/** Below a field: what is wrong with its text, and how long that is. */
export function FieldRemark({
  error,
  length,
  limit,
  counter,
  inheritThreadTheme,
}: FieldRemarkProps) {
  const { tokens } = useAppearance({ inheritThreadTheme });
  return (
    <View style={styles.line}>
      <ThemedText
        variant="p12"
        color={tokens['text-status-error']}
        aria-live="polite"
        style={styles.message}
      >
        {error?.message}
      </ThemedText>
      {limit !== undefined && (
        <LengthCounter
          length={length}
          limit={limit}
          form={counter}
          isAlert={error !== undefined}
          inheritThreadTheme={inheritThreadTheme}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  message: { flex: 1 },
});
