/*
 * Wraps an icon button in a slot along the right edge of its parent and gives it one of two colour
 * schemes.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton, type IconButtonProps } from '@/ui/controls/IconButton';
import { Palette } from '@/ui/theme/palette';

/**
 * Callers may set only these props. The size, the colours and the style are decided here, so the
 * buttons look alike wherever they are used.
 */
type FloatingButtonProps = { isWhite?: boolean } & Pick<
  IconButtonProps,
  'name' | 'label' | 'iconSize' | 'onPress'
>;

/** A round button in the middle of the right edge of a page. */
export const FloatingButton = ({ isWhite = false, ...button }: FloatingButtonProps) => (
  <View style={styles.slot}>
    <IconButton
      {...button}
      size={35}
      color={isWhite ? Palette.base._70 : Palette.base._30}
      style={[styles.button, isWhite && styles.white]}
    />
  </View>
);

/**
 * The slot spans the full height to centre the button, and box-none keeps that invisible strip
 * from catching touches meant for the page.
 */
const styles = StyleSheet.create({
  slot: {
    position: 'absolute',
    top: 0,
    right: 10,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  button: {
    borderWidth: 1,
    borderColor: '#7F7F7F',
    backgroundColor: 'rgba(48, 48, 48, 0.3)',
    boxShadow: '0 0 8px rgba(255, 255, 255, 0.4)',
  },
  white: { borderColor: '#F5F5F5', backgroundColor: Palette.base._0 },
});
