/*
 * Shows what a message costs in a mode, with the former price struck through before it if there is
 * one. With an original price of 10 and a current one of 7, the numbers read 10 > 7, each followed
 * by the currency.
 */
import { StyleSheet } from 'react-native';

import type { GlobalChatbotInstruction } from '@/api/chat-modes/formerModes';
import { ThemedText } from '@/ui/text/ThemedText';

import { usePointAmountByMessageMode } from './usePointAmountByMessageMode';

type PriceDisplayProps = {
  mode: GlobalChatbotInstruction;
  /** The name of the currency. */
  jam: string;
  /** Shown before the price. Says what the price is for. */
  costLabel: string;
};

export function PriceDisplay({ mode, jam, costLabel }: PriceDisplayProps) {
  const { pointAmount } = usePointAmountByMessageMode({ mode: mode.mode });
  // A price of 0 hides the label as well, so no row says that a message costs 0.
  if (pointAmount === 0) return null;
  return (
    <ThemedText variant={mode.isPriority ? 'p14' : 'p12'}>
      {`${costLabel} `}
      {mode.originalPrice ? (
        <>
          <ThemedText style={styles.struck}>{`${mode.originalPrice}${jam}`}</ThemedText>
          {' > '}
        </>
      ) : null}
      {`${pointAmount}${jam}`}
    </ThemedText>
  );
}

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });
