/*
 * Puts a search page, one card per recommended character and an end page into one pager. A running
 * fetch sends the pager back to the search page and holds it there; once ids arrive, a short timer
 * moves it on to the first card. The furthest page reached decides how many characters are looked
 * up, and those lookups in turn remove cards that have nothing to show.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useChatbotsByChatbotIds } from '@/api/chatbots/queries';
import { useChatbotRecommendations } from '@/api/chatbots/recommendations';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { useLightStatusSigns } from '@/ui/layout/useLightStatusSigns';

import { FeedEnd } from '../components/FeedEnd';
import { FeedHeader } from '../components/FeedHeader';
import { FloatingButton } from '../components/FloatingButton';
import { Pager, type PagerRef } from '../components/Pager';
import { RecommendationListItem } from '../components/RecommendationListItem';
import { SearchState } from '../components/SearchState';

/** How many characters are loaded before their cards become visible. */
const AHEAD = 3;

/** How long people see that the search has ended, before the first scene appears. In milliseconds. */
const PAUSE = 200;

/** Leaves out characters that are deleted or could not be loaded. */
function useShownIds(chatbotIds: readonly string[], count: number) {
  // Only the first `count` ids are looked up. Results are matched to ids by position, so both
  // lists have to be in the same order.
  const lookUps = useChatbotsByChatbotIds(chatbotIds.slice(0, count));
  return chatbotIds.filter((_chatbotId, at) => {
    const lookUp = lookUps[at];
    // An id without a lookup, or with a pending one, stays in, so that its page exists before its
    // data does. One that has settled without data is dropped.
    return !lookUp || lookUp.isPending || Boolean(lookUp.data);
  });
}

/** The first scenes that the service recommends, one after the other. */
export function RecommendationScreen() {
  const { translations } = useTranslations();
  useLightStatusSigns();
  const { data: found, isFetching, refetch } = useChatbotRecommendations();
  const [height, setHeight] = useState(0);
  const [reached, setReached] = useState(0);
  const pager = useRef<PagerRef>(null);
  // At the start 0 + 3 characters are looked up; after page 4 has been reached, 7.
  const chatbotIds = useShownIds(found ?? [], reached + AHEAD);

  const show = useEffectEvent((page: number, isAnimated: boolean) =>
    pager.current?.show(page, isAnimated),
  );
  useEffect(() => {
    if (isFetching) show(0, false);
  }, [isFetching]);
  // The cleanup cancels the planned move if other results arrive or the screen closes within the
  // pause.
  useEffect(() => {
    if (!found?.length) return undefined;
    const timer = setTimeout(() => show(1, true), PAUSE);
    return () => clearTimeout(timer);
  }, [found]);

  function refresh() {
    AnalyticsService.track('ClickRecommendation', { type: 'refresh' });
    // With `throwOnError`, a failed refetch rejects the returned promise instead of resolving with
    // the error inside the result.
    return refetch({ throwOnError: true });
  }
  const refreshButton = (
    <FloatingButton
      isWhite
      name="heart-refresh"
      label={translations['ui.refresh']}
      iconSize={30}
      onPress={refresh}
    />
  );
  // Also true if the fetch has ended without any data, not just with an empty list.
  const isEmpty = !isFetching && !found?.length;
  const state = isFetching ? 'loading' : isEmpty ? 'empty' : 'loaded';
  // Page 0 is the search, so the card at `at` is page `at + 1` and its button leads to `at + 2`:
  // card 0 goes to page 2, and the last card goes to the end page.
  const cards = chatbotIds.map((chatbotId, at) => ({
    key: chatbotId,
    content: (
      <RecommendationListItem
        chatbotId={chatbotId}
        height={height}
        floatingButtonComponent={<NextButton onPress={() => pager.current?.show(at + 2)} />}
      />
    ),
  }));

  return (
    <View
      role="main"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.feed}
    >
      <FeedHeader />
      <SearchState
        title={translations[`app.recommendation.${state}.title`]}
        text={translations[`app.recommendation.${state}.description`]}
      />
      {isEmpty ? (
        refreshButton
      ) : (
        <Pager
          ref={pager}
          height={height}
          isHeld={isFetching}
          onPage={(page) => setReached(Math.max(reached, page))}
          pages={[
            {
              key: 'search',
              content: !isFetching && <NextButton onPress={() => pager.current?.show(1)} />,
            },
            ...cards,
            { key: 'end', content: <FeedEnd>{refreshButton}</FeedEnd> },
          ]}
        />
      )}
    </View>
  );
}

function NextButton({ onPress }: { onPress: () => void }) {
  const { translations } = useTranslations();
  return (
    <FloatingButton
      name="chevron-right"
      label={translations['chatbotthreadscreen.nextbtnlabel']}
      iconSize={30}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ feed: { flex: 1, backgroundColor: '#000000' } });
