/*
 * Gives both kinds of episode row their common layout and holds the props that the two list items
 * share. The caller decides on the picture, the marks and the press, while the title, the number
 * of comments and the tint of a viewed episode are the same for both. It loads no episode data, so
 * the caller has to pass `isViewed` and the colour tokens.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatbotEpisode, ChatbotNovel } from '@/api/novels/records';
import { useReader } from '@/features/novels/hooks/useReader';
import { humanize } from '@/i18n/humanize';
import type { OptionalElement } from '@/ui/controls/OptionalElement';
import { Row } from '@/ui/controls/Row';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import type { ColorTokens } from '@/ui/theme/colorTokens';
import { Palette } from '@/ui/theme/palette';

/**
 * Both list items must accept exactly these props, because `ChatbotEpisodeList` picks one of them
 * at run time and renders it with the same set.
 */
export type EpisodeListItemProps = {
  chatbotNovel: ChatbotNovel;
  episode: ChatbotEpisode;
  darkMode?: boolean;
};

type EpisodeRowProps = {
  episode: ChatbotEpisode;
  /**
   * These come from the caller, so the row follows the `darkMode` of the list and not a theme of
   * its own.
   */
  tokens: ColorTokens;
  isViewed: boolean;
  picture: ReactElement;
  /** Shown right after the title. */
  mark?: OptionalElement;
  end?: OptionalElement;
  /**
   * The result is ignored, so an async handler such as the one of the hidden episode fits as well.
   */
  onPress: () => unknown;
  /** Shown between the title and the number of comments. */
  children?: ReactNode;
};

export function EpisodeRow({
  episode,
  tokens,
  isViewed,
  picture,
  mark,
  end,
  onPress,
  children,
}: EpisodeRowProps) {
  // The title goes through `toReader`, as the lines and options in the player do.
  const { toReader } = useReader();
  const secondary = tokens['text-grayscale-secondary'];
  // A missing comment count is shown as 0. The children stand above it, as the keyword line of a
  // hidden episode does.
  return (
    <Row
      picture={picture}
      title={
        <ThemedText variant="h14" color={tokens['text-grayscale-primary']} style={styles.title}>
          {toReader(episode.title)}
        </ThemedText>
      }
      mark={mark}
      text={
        <>
          {children}
          <View style={styles.comments}>
            <SvgIcon name="comment" size={12} color={secondary} />
            <ThemedText variant="p12" color={secondary}>
              {humanize(episode.commentCount ?? 0)}
            </ThemedText>
          </View>
        </>
      }
      end={end}
      onPress={onPress}
      style={[styles.row, isViewed && styles.viewed]}
    />
  );
}

/**
 * The tint has an opacity of 0.2, so the background of the list shines through in light and dark
 * mode alike.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingVertical: 14 },
  viewed: { backgroundColor: hexToRGBA(Palette.base._50, 0.2) },
  title: { flexShrink: 1 },
  comments: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
