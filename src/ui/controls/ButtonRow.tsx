import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type ButtonRowProps = {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * Buttons of equal width side by side. If a label needs more than half of the row, they stand one
 * below the other.
 */
export function ButtonRow({ children, style }: ButtonRowProps) {
  return (
    <View style={[styles.row, style]}>
      {Children.map(children, (button) => button && <View style={styles.slot}>{button}</View>)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'stretch', gap: 10 },
  // Two of these and the gap fit into the narrowest card.
  slot: { flexGrow: 1, minWidth: '47%', maxWidth: '100%' },
});
