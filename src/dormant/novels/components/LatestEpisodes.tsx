/*
 * Shows a panel with a heading, a row of column names and at most five episodes taken from the end
 * of the fetched list. Line lays out the column names as well as the episodes, so both share the
 * same widths. While the query has no data, MissingPage stands below the column names with the
 * query's error and refetch. The link in the heading only calls onPressLink, so the parent decides
 * where it leads.
 */
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useChatbotEpisodes } from '@/api/novels/queries';
import { EpisodeStatus } from '@/api/novels/records';
import { useReader } from '@/features/novels/hooks/useReader';
import { novelTexts } from '@/features/novels/texts';
import { humanize } from '@/i18n/humanize';
import { Chip } from '@/ui/controls/Chip';
import { Touchable } from '@/ui/controls/Touchable';
import { MissingPage } from '@/ui/lists/MissingPage';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

type LatestEpisodesProps = { novelId: string; onPressLink: () => Promise<void> };

const { latest, all, columns, episodeStatus } = novelTexts.own;
/**
 * The wider type allows a lookup with any string. A status without an entry gives undefined, so
 * its chip gets no label.
 */
const statusNames: Readonly<Record<string, string | undefined>> = episodeStatus;

/**
 * The slice takes this many from the end and reverse puts the last one on top: of seven episodes,
 * the rows are 7, 6, 5, 4, 3. These are the newest only if the query lists the oldest first. Since
 * slice makes a copy, reverse does not reorder the query's own array.
 */
const MOST_SHOWN = 5;

/** The numbers of a novel's newest episodes. */
export function LatestEpisodes({ novelId, onPressLink }: LatestEpisodesProps) {
  const { tokens } = useAppearance();
  const { toReader } = useReader();
  // An empty list counts as data, so it leads to no rows and no MissingPage.
  const { data: episodes, error, refetch } = useChatbotEpisodes({ novelId });
  const headingColor = tokens['text-grayscale-tertiary'];
  return (
    <ScrollView
      nestedScrollEnabled
      style={[styles.panel, { backgroundColor: tokens['base-grayscale-background'] }]}
      contentContainerStyle={styles.content}
    >
      <View style={styles.heading}>
        <ThemedText variant="h14" style={styles.headingText}>
          {latest}
        </ThemedText>
        <Touchable onPress={onPressLink}>
          <ThemedText variant="p12" style={styles.link}>
            {all}
          </ThemedText>
        </Touchable>
      </View>
      <Line
        {...columns}
        color={headingColor}
        status={
          <ThemedText variant="p12" color={headingColor}>
            {columns.status}
          </ThemedText>
        }
      />
      {!episodes && <MissingPage error={error} canBeGone={false} refetch={refetch} />}
      {episodes
        ?.slice(-MOST_SHOWN)
        .reverse()
        .map(({ id, title, viewCount, commentCount, status }) => (
          <Line
            key={id}
            title={toReader(title)}
            views={humanize(viewCount ?? 0)}
            comments={humanize(commentCount ?? 0)}
            status={
              <Chip
                status={status === EpisodeStatus.published ? 'pink' : 'off'}
                label={statusNames[status ?? '']}
              />
            }
          />
        ))}
    </ScrollView>
  );
}

type LineProps = {
  title: string;
  views: string;
  comments: string;
  /**
   * An element, because the header shows plain text here and an episode shows a Chip. The header
   * spreads `columns` first and sets this afterwards; the other way round, the spread would put
   * the bare text back.
   */
  status: ReactElement;
  /**
   * Set by the header only. Episodes leave it out.
   */
  color?: string;
};

/**
 * The title takes 40% of the width, and the other three cells share the rest equally. No cell is
 * sized by its content, so the columns line up from row to row.
 */
const Line = ({ title, views, comments, status, color }: LineProps) => (
  <View style={styles.line}>
    <ThemedText variant="p12" color={color} style={styles.title}>
      {title}
    </ThemedText>
    <ThemedText variant="p12" color={color} style={styles.count}>
      {views}
    </ThemedText>
    <ThemedText variant="p12" color={color} style={styles.count}>
      {comments}
    </ThemedText>
    <View style={styles.status}>{status}</View>
  </View>
);

/**
 * The height limit makes a long list scroll inside the panel. On Android, that needs
 * nestedScrollEnabled if the panel is itself within a scroll view.
 */
const styles = StyleSheet.create({
  panel: { maxHeight: 200, borderRadius: 12 },
  content: { gap: 10, padding: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  headingText: { flex: 1 },
  link: { textDecorationLine: 'underline' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { width: '40%' },
  count: { flex: 1, textAlign: 'center' },
  status: { flex: 1, alignItems: 'center' },
});
