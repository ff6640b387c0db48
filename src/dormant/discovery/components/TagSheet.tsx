import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ChosenHashtags } from '@/entities/hashtag/ChosenHashtags';
import { Button } from '@/ui/controls/Button';
import { SearchField } from '@/ui/controls/SearchField';

import { SheetContent } from '@/ui/sheets/SheetContent';

export type TagSheetParams = {
  title: string;
  initialSelectedTagIds: readonly string[];
  /**
   * How many hashtags may be chosen. If there are more, the oldest one is dropped. By default,
   * there is no limit.
   */
  max?: number;
};

export type TagSheetAnswer = { selectedOptions: string[] };

type TagSheetProps = {
  title: string;
  text: string;
  onChangeText: (text: string) => void;
  finishTitle: string;
  onFinish: () => void;
  /** The hashtags to choose from. */
  children: ReactNode;
} & Parameters<typeof ChosenHashtags>[0];

/** The share of the window's height that a sheet can use, without its handle and edge. */
const SHARE = 0.8;

/** A high sheet with the chosen hashtags, a search, the hashtags to choose from, and a button. */
export function TagSheet({
  title,
  text,
  onChangeText,
  finishTitle,
  onFinish,
  children,
  ...chosen
}: TagSheetProps) {
  const { height } = useWindowDimensions();
  return (
    <SheetContent title={title} style={[styles.sheet, { height: height * SHARE }]}>
      <ChosenHashtags {...chosen} />
      <SearchField value={text} onChangeText={onChangeText} />
      <View style={styles.choices}>{children}</View>
      <Button onPress={onFinish}>{finishTitle}</Button>
    </SheetContent>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 24 },
  choices: { flex: 1, minHeight: 120 },
});
