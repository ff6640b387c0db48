/*
 * Lays out one comment: the author's picture and name with an optional badge and time, an element
 * at the right, and the content below. The row looks up the author itself, and `UserName` does so
 * again by the same id. The lookup controls the spinner beside the name and whether a press on the
 * author does something. The whole row is one press target, with the author as a smaller one
 * inside.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useUserById } from '@/api/users/queries';
import { UserIcon } from '@/entities/person/UserIcon';
import type { OptionalElement } from '@/ui/controls/OptionalElement';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { UserName } from './UserName';

type CommentRowProps = {
  /** The author. */
  userId: string;
  pictureSize: number;
  /** After the name. */
  badge?: OptionalElement;
  /** Below the name. */
  time?: string;
  /** Not called while the author is unknown. */
  onPressAuthor?: () => void;
  /** At the right of the author. */
  end?: OptionalElement;
  onPress?: () => void;
  /**
   * Applied last, so it can override the margins, the padding and the border colour.
   */
  style?: StyleProp<ViewStyle>;
  /** The text of the comment, and everything that belongs to it. */
  children: ReactNode;
};

export function CommentRow({
  userId,
  pictureSize,
  badge,
  time,
  onPressAuthor,
  end,
  onPress,
  style,
  children,
}: CommentRowProps) {
  const { tokens } = useAppearance();
  // `author` is undefined before the answer and null for a withdrawn account, as `UserName` treats
  // it. Both switch off `onPressAuthor`, while `onPress` of the row stays set.
  const { data: author, isLoading } = useUserById({ userId });
  return (
    // Not a button, since screen readers would hide the buttons inside it.
    <Touchable
      role="article"
      onPress={onPress}
      style={[styles.row, { borderColor: tokens['base-grayscale-light'] }, style]}
    >
      <View style={styles.line}>
        <Touchable onPress={author ? onPressAuthor : undefined} style={styles.author}>
          <UserIcon uid={userId} size={pictureSize} />
          <View style={styles.words}>
            <View style={styles.names}>
              <CustomActivityIndicator loading={isLoading} absoluteFill={false} size={16} />
              <UserName userId={userId} variant="h14" numberOfLines={1} style={styles.name} />
              {badge}
            </View>
            {time !== undefined && (
              <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']}>
                {time}
              </ThemedText>
            )}
          </View>
        </Touchable>
        {end}
      </View>
      {children}
    </Touchable>
  );
}

/**
 * The shrinking parts let a long name give way, so that `end` keeps its place in the line.
 */
const styles = StyleSheet.create({
  row: { gap: 8, marginHorizontal: 20, paddingVertical: 14, borderBottomWidth: 1 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  author: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1, gap: 2 },
  names: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
