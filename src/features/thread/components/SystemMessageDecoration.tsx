import { StyleSheet, View } from 'react-native';

import { SvgIcon } from '@/ui/icons/SvgIcon';
import { addOpacityToColor } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { verticalGradient } from '@/ui/theme/verticalGradient';

const COLOR = Palette.pink._30;

/** A line across a card, with a heart in the middle. */
export function SystemMessageDecoration() {
  return (
    <View aria-hidden style={styles.row}>
      <View style={styles.line} />
      <SvgIcon name="heart-filled" size={14} color={COLOR} />
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { flex: 1, height: 2, ...verticalGradient(addOpacityToColor(COLOR, 0), COLOR) },
});
