import { StyleSheet } from 'react-native';

import { ThemedText } from '@/ui/text/ThemedText';
import type { ColorTokens } from '@/ui/theme/colorTokens';
import { useAppearance } from '@/ui/theme/useAppearance';

import { ChoiceGroup } from './ChoiceGroup';
import { Touchable } from './Touchable';

type Order = 'asc' | 'desc';

type SortSwitchProps = {
  order: Order;
  onChange: (order: Order) => void;
  labels: Readonly<Record<Order, string>>;
  /** On a page with colours of its own. */
  tokens?: ColorTokens;
};

/** The oldest or the newest first. */
export function SortSwitch({ order, onChange, labels, tokens }: SortSwitchProps) {
  const appearance = useAppearance();
  const colors = tokens ?? appearance.tokens;

  const choice = (value: Order) => (
    <Touchable role="radio" aria-checked={order === value} onPress={() => onChange(value)}>
      <ThemedText
        variant="p13"
        color={colors[order === value ? 'text-pink-primary' : 'text-grayscale-tertiary']}
      >
        {labels[value]}
      </ThemedText>
    </Touchable>
  );
  return (
    <ChoiceGroup style={styles.switch}>
      {choice('asc')}
      <ThemedText aria-hidden variant="p13" color={colors['text-grayscale-tertiary']}>
        |
      </ThemedText>
      {choice('desc')}
    </ChoiceGroup>
  );
}

const styles = StyleSheet.create({
  switch: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 13,
  },
});
