import { StyleSheet, View } from 'react-native';

import { ChipRow } from '@/ui/controls/ChipRow';
import { ThemedText } from '@/ui/text/ThemedText';

type ChoiceProps<Value extends string> = {
  name: string;
  values: readonly Value[];
  value: Value;
  onChange: (value: Value) => void;
};

const looks = { on: { type: 'empty' }, off: { type: 'empty' } } as const;

export const Choice = <Value extends string>({
  name,
  values,
  value,
  onChange,
}: ChoiceProps<Value>) => (
  <View style={styles.line}>
    <ThemedText variant="p12">{name}</ThemedText>
    <ChipRow
      label={name}
      choices={values.map((id) => ({ id, label: id || 'all' }))}
      chosenId={value}
      onChoose={onChange}
      looks={looks}
      size="small"
      style={styles.values}
      chipsStyle={styles.chips}
    />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', paddingLeft: 20 },
  values: { flex: 1 },
  chips: { paddingHorizontal: 8 },
});
