import { StyleSheet, View } from 'react-native';

import { Chip } from '@/ui/controls/Chip';
import { ChipRow } from '@/ui/controls/ChipRow';

import type { HomeFilter } from '../hooks/useHomeFilters';

type HomeFilterChipsProps = {
  /** Undefined while they are loading. The row then keeps its space. */
  filters: readonly HomeFilter[] | undefined;
  chosenId: string;
  onChoose: (filterId: string) => void;
};

const looks = { on: { status: 'border' }, off: { type: 'empty' } } as const;

export function HomeFilterChips({ filters, chosenId, onChoose }: HomeFilterChipsProps) {
  if (!filters) {
    return (
      <View style={styles.space}>
        <Chip label=" " size="medium" textStyle={styles.label} style={styles.awaited} />
      </View>
    );
  }
  return (
    <ChipRow
      choices={filters.map(({ id, label }) => ({ id, label, textStyle: styles.label }))}
      chosenId={chosenId}
      onChoose={onChoose}
      looks={looks}
      style={styles.row}
      chipsStyle={styles.space}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  space: { paddingVertical: 12 },
  // Chinese characters are taller than other letters.
  label: { lineHeight: 16 },
  awaited: { opacity: 0 },
});
