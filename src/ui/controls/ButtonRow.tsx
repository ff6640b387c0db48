import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type ButtonRowProps = {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Buttons of one width side by side, or one below the other where a label needs more than half. */
export function ButtonRow({ children, style }: ButtonRowProps) {
  return (
    <View style={[styles.row, style]}>
      {Children.map(children, (button) => button && <View style={styles.slot}>{button}</View>)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'stretch', gap: 10 },
  // Two of them and the gap have room in the narrowest card.
  slot: { flexGrow: 1, minWidth: '47%', maxWidth: '100%' },
});
