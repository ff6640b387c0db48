import { ScrollView, StyleSheet } from 'react-native';

import { Chip } from '@/ui/controls/Chip';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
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
      showsHorizontalScrollIndicator={false}
      style={styles.line}
      contentContainerStyle={styles.content}
    >
      <ThemedText variant="p12">{name}</ThemedText>
      <ChoiceGroup label={name} style={styles.chips}>
        {values.map((each) => (
          <Chip
            key={each}
            role="radio"
            label={each || 'all'}
            type="empty"
            onOff={each === value ? 'on' : 'off'}
            disabled={false}
            onPress={() => onChange(each)}
          />
        ))}
      </ChoiceGroup>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 0 },
  content: { alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  chips: { flexDirection: 'row', gap: 8 },
});
