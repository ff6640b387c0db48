import { StyleSheet } from 'react-native';

import { ChipRow } from '@/ui/controls/ChipRow';
import type { ChipType } from '@/ui/controls/chipStyles';
import { Typography } from '@/ui/text/typography';

type ChoiceChipsProps = {
  /** The label of the chip that means "all". */
  allName: string;
  choices: readonly { id: string; name: string }[];
  /** Undefined means all. */
  chosenId: string | undefined;
  onChoose: (id: string | undefined) => void;
  type?: ChipType;
};

/** No record has this id. */
const ALL = '';

/** One of several categories, or all of them, in a row that scrolls sideways. */
export const ChoiceChips = ({
  allName,
  choices,
  chosenId = ALL,
  onChoose,
  type = 'filled',
}: ChoiceChipsProps) => (
  <ChipRow
    choices={[
      { id: ALL, label: allName, textStyle: Typography.h14 },
      ...choices.map(({ id, name }) => ({ id, label: name, textStyle: Typography.p14 })),
    ]}
    chosenId={chosenId}
    onChoose={(id) => onChoose(id || undefined)}
    looks={{ on: { type }, off: { type } }}
    style={styles.row}
    chipsStyle={styles.chips}
  />
);

const styles = StyleSheet.create({
  // The row is higher than it looks. Otherwise, it would cut off the touch areas of the chips.
  row: { flex: 1, marginVertical: -8 },
  chips: { paddingVertical: 8 },
});
