import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';

import type {
  BestChallengeChatbot,
  BestChallengeChatbotSortType,
  FilterableHashtag,
} from '@/api/best-challenge/records';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useAppWidth } from '@/ui/layout/useAppWidth';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';

import { MOST_TALKATIVE } from '../hooks/useBestChallengeNews';
import { BestChallengeChatbotListItem } from './BestChallengeChatbotListItem';

const GAP = 20;

type BestChallengeChatbotListProps = {
  title: string;
  /** The place of the list, for the statistics. */
  from: string;
  excludeChatbotIds?: readonly string[];
  /** The hashtag of the listed characters. The page with all of them opens with it. */
  category?: FilterableHashtag;
  by?: BestChallengeChatbotSortType;
  /** Loads more characters at the end of the strip. */
  infinite?: boolean;
  /** The title leads to a page with all of them. */
  showMore?: boolean;
  /** The width of one character. */
  itemSize?: number;
  onPressVoicePreview?: (url: string) => void;
  items: readonly BestChallengeChatbot[] | undefined;
  error: unknown;
  loadMore: () => Promise<unknown>;
};

/** A strip with the best characters. It draws nothing if there are none. */
export function BestChallengeChatbotList({
  title,
  from,
  excludeChatbotIds = [],
  category,
  by = MOST_TALKATIVE,
  infinite = true,
  showMore = true,
  itemSize,
  onPressVoicePreview,
  items = [],
  error,
  loadMore,
}: BestChallengeChatbotListProps) {
  const navigation = useScreenNavigation();
  const usualWidth = useAppWidth() - 3 * GAP;
  const width = itemSize ?? usualWidth;
  const shown = items.filter(({ id }) => !excludeChatbotIds.includes(id));
  if (shown.length === 0) return null;

  function openAll() {
    AnalyticsService.track('ClickButton', { buttonName: 'best-challenge-chatbot-from-browsing' });
    navigation.navigate('BestChallengeChatbotList', { category, sortBy: by });
  }

  function follow({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) {
    const isNearEnd = contentOffset.x + 2 * layoutMeasurement.width > contentSize.width;
    if (infinite && isNearEnd && !error) void loadMore();
  }

  return (
    <View style={styles.section}>
      <Touchable onPress={showMore ? openAll : undefined} style={styles.title}>
        <ThemedText variant="h14" style={styles.words}>
          {title}
        </ThemedText>
        {showMore && <SvgIcon name="chevron-right" size={24} />}
      </Touchable>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={width + GAP}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => follow(nativeEvent)}
        contentContainerStyle={styles.strip}
      >
        {shown.map((entry) => (
          <BestChallengeChatbotListItem
            key={entry.id}
            bestChallengeChatbot={entry}
            from={from}
            onPressVoicePreview={onPressVoicePreview}
            style={[styles.item, { width }]}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginVertical: 50 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4, marginHorizontal: GAP },
  words: { flexShrink: 1 },
  strip: { paddingLeft: GAP },
  // On the item, not as a gap of the list, so that a blocked character leaves no space.
  item: { marginRight: GAP },
});
