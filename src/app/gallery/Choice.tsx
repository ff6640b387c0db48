import { ScrollView, StyleSheet } from 'react-native';

import { Chip } from '@/ui/controls/Chip';
import { ThemedText } from '@/ui/text/ThemedText';

type ChoiceProps<Value extends string> = {
  name: string;
  values: readonly Value[];
  value: Value;
  onChange: (value: Value) => void;
};

export function Choice<Value extends string>({
  name,
  values,
  value,
  onChange,
}: ChoiceProps<Value>) {
  return (
    <ScrollView
      horizontal
      aria-label={name}
      showsHorizontalScrollIndicator={false}
      style={styles.line}
      contentContainerStyle={styles.chips}
    >
      <ThemedText variant="p12">{name}</ThemedText>
      {values.map((each) => (
        <Chip
          key={each}
          label={each || 'all'}
          type="empty"
          onOff={each === value ? 'on' : 'off'}
          disabled={false}
          onPress={() => onChange(each)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 0 },
  chips: { alignItems: 'center', gap: 8, paddingHorizontal: 20 },
});
