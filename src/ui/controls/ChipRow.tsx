import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Chip, type ChipProps } from './Chip';
import { ChoiceGroup } from './ChoiceGroup';
import { useChosenInMiddle } from './useChosenInMiddle';

type ChipRowProps<Id extends string> = {
  /** Says what the person chooses here, for people who can't see the heading. */
  label?: string;
  choices: readonly { id: Id; label: string; textStyle?: StyleProp<TextStyle> }[];
  chosenId: Id;
  onChoose: (id: Id) => void;
  /** The colours of the chosen chip, and of all others. */
  looks: Record<'on' | 'off', Pick<ChipProps, 'status' | 'type'>>;
  size?: ChipProps['size'];
  style?: StyleProp<ViewStyle>;
  /** The space around the chips. It scrolls with them. */
  chipsStyle?: StyleProp<ViewStyle>;
};

/** Chips in a row that scrolls sideways. One of them is chosen. */
export function ChipRow<Id extends string>({
  label,
  choices,
  chosenId,
  onChoose,
  looks,
  size = 'medium',
  style,
  chipsStyle,
}: ChipRowProps<Id>) {
  const { row, keepPlaceOf } = useChosenInMiddle(chosenId);
  return (
    <ScrollView {...row} style={style}>
      <ChoiceGroup label={label} style={[styles.chips, chipsStyle]}>
        {choices.map((choice) => {
          const onOff = choice.id === chosenId ? 'on' : 'off';
          return (
            <Chip
              key={choice.id}
              role="radio"
              label={choice.label}
              size={size}
              {...looks[onOff]}
              onOff={onOff}
              disabled={false}
              textStyle={choice.textStyle}
              onPress={() => onChoose(choice.id)}
              onLayout={keepPlaceOf(choice.id)}
            />
          );
        })}
      </ChoiceGroup>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 8, paddingHorizontal: 20 },
});
