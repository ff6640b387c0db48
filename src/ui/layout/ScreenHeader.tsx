import { useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import type { OptionalElement } from '@/ui/controls/OptionalElement';
import { ThemedText } from '@/ui/text/ThemedText';
import { UnseenHeading } from '@/ui/text/UnseenHeading';
import type { AppearanceProps } from '@/ui/theme/useAppearance';
import { useAppWidth } from './useAppWidth';

/** Of the row alone, without the margins around it. */
export const SCREEN_HEADER_HEIGHT = 50;

const EDGE = 20;
const EMPTY_SLOT = 24;
const GAP = 8;
/** With less room than this, a long title would be broken into single letters. */
const LEAST_TITLE = 100;

/** The row of a header, also for those that hold something else than a title between two slots. */
export const screenHeaderRow: ViewStyle = {
  // Grows with a title of several lines in a large system font.
  minHeight: SCREEN_HEADER_HEIGHT,
  flexDirection: 'row',
  alignItems: 'center',
  marginVertical: 10,
  paddingHorizontal: EDGE,
};

type ScreenHeaderProps = {
  title?: string;
  /** Says what the screen is where the header shows no title. */
  unseenTitle?: string;
  titleColor?: string;
  /** In place of the title. */
  titleComponent?: OptionalElement;
  leftComponent?: OptionalElement;
  rightComponent?: OptionalElement;
  style?: StyleProp<ViewStyle>;
} & AppearanceProps;

export function ScreenHeader({
  title,
  unseenTitle,
  titleColor,
  titleComponent,
  leftComponent,
  rightComponent,
  style,
  ...appearance
}: ScreenHeaderProps) {
  const [leftWidth, setLeftWidth] = useState(EMPTY_SLOT);
  const [rightWidth, setRightWidth] = useState(EMPTY_SLOT);
  const measure = (set: (width: number) => void) => (event: LayoutChangeEvent) =>
    set(event.nativeEvent.layout.width);
  // The same on both sides, so that the title stays in the middle of the screen, if it has room there.
  const margin = Math.max(leftWidth, rightWidth) + GAP;
  const width = useAppWidth() - 2 * EDGE;
  const isCramped = width - 2 * margin < LEAST_TITLE;
  const margins = isCramped
    ? { marginLeft: leftWidth + GAP, marginRight: rightWidth + GAP }
    : { marginHorizontal: margin };

  return (
    <View style={[styles.row, style]}>
      {unseenTitle && !title && <UnseenHeading>{unseenTitle}</UnseenHeading>}
      <View
        style={[styles.slot, styles.left, { maxWidth: width }]}
        onLayout={measure(setLeftWidth)}
      >
        {leftComponent}
      </View>
      {titleComponent ||
        (title ? (
          <ThemedText
            {...appearance}
            role="heading"
            // So that a long word need not break.
            variant={isCramped ? 'h14' : 'h16'}
            color={titleColor}
            style={[styles.title, margins]}
          >
            {title}
          </ThemedText>
        ) : null)}
      <View style={[styles.slot, styles.right]} onLayout={measure(setRightWidth)}>
        {rightComponent || <View style={styles.empty} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...screenHeaderRow, justifyContent: 'center' },
  slot: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: EDGE },
  right: { right: EDGE },
  // A browser breaks no word unless the title may be narrower than it.
  title: { minWidth: 0, maxWidth: '80%', flexShrink: 1, textAlign: 'center' },
  empty: { width: EMPTY_SLOT, height: EMPTY_SLOT },
});
