import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { ThemedText } from '@/ui/text/ThemedText';
import { usePageText } from '@/ui/theme/pageText';
import type { OptionalElement } from './OptionalElement';
import { Touchable, type TouchableProps } from './Touchable';

export type RowProps = {
  picture?: OptionalElement;
  /** An element where a plain text won't do: a name that loads by itself, a second line of marks. */
  title: string | ReactElement;
  /** Stands right after the title. */
  mark?: OptionalElement;
  /** Below the title. */
  text?: string | OptionalElement;
  end?: OptionalElement;
  /** The title in soft grey, as when the row is disabled. */
  isSoft?: boolean;
  /** Small letters: in lists of settings, where many rows stand close together. */
  size?: 'M' | 'S';
} & Omit<TouchableProps, 'children'>;

/**
 * A line of settings, of a menu, of a short list. With `onPress` it is a button. What is chosen or
 * switched is a `ChoiceRow` or a `SwitchRow`.
 */
export function Row({
  picture,
  title,
  mark,
  text,
  end,
  isSoft = false,
  size = 'M',
  style,
  ...touchable
}: RowProps) {
  const { color, softColor } = usePageText();
  const { disabled } = touchable;
  return (
    <Touchable {...touchable} style={[styles.row, style]}>
      {picture}
      <View style={styles.words}>
        <View style={styles.titleLine}>
          {typeof title === 'string' ? (
            <ThemedText
              variant={size === 'M' ? 'Bd16' : 'p14'}
              color={disabled || isSoft ? softColor : color}
              style={styles.title}
            >
              {title}
            </ThemedText>
          ) : (
            title
          )}
          {mark}
        </View>
        {typeof text === 'string'
          ? text !== '' && (
              <ThemedText variant={size === 'M' ? 'Bd13' : 'p12'} color={softColor}>
                {text}
              </ThemedText>
            )
          : text}
      </View>
      {end}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // What stands at the end goes below where it would leave the words too little room.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
  },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 100, gap: 4 },
  titleLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  // A long word is broken before it reaches what stands at the end.
  title: { flexShrink: 1, maxWidth: '100%' },
});
