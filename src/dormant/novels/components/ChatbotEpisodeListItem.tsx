/*
 * Fills an `EpisodeRow` for an episode that opens without a condition. A query tells whether the
 * signed-in user has viewed the episode, and that answer sets both the look of the row and whether
 * the reward is shown. The marks at the end of the row stack up from the episode's status, its
 * free flag and its score. A press is tracked first and then leads to the cover screen of the
 * episode.
 */
import { StyleSheet, View } from 'react-native';

import { useIsChatbotEpisodeViewedUser } from '@/api/novels/queries';
import { EpisodeStatus } from '@/api/novels/records';
import { useAuthUserId } from '@/api/session/authState';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { novelTexts } from '@/features/novels/texts';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { Chip } from '@/ui/controls/Chip';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { PrimitiveColorsMapping } from '@/ui/theme/colorTokens';

import { type EpisodeListItemProps, EpisodeRow } from './EpisodeRow';

export function ChatbotEpisodeListItem({
  chatbotNovel,
  episode,
  darkMode = false,
}: EpisodeListItemProps) {
  const { id: novelId, chatbotId } = chatbotNovel;
  const { id: episodeId, episodeNumber, rewardIntimacyScore } = episode;
  const tokens = PrimitiveColorsMapping[darkMode ? 'dark' : 'light'];
  const navigation = useScreenNavigation();
  // Until the query has answered, the episode counts as not viewed, so a reward may show at first
  // and then go away.
  const { data: isViewed = false } = useIsChatbotEpisodeViewedUser({
    novelId,
    episodeId,
    uid: useAuthUserId(),
  });

  function open() {
    AnalyticsService.track('ClickEpisode', { novelId, episodeId, chatbotId, episodeNumber });
    navigation.navigate('ChatbotNovelEpisodeCover', { novelId, episodeId });
  }

  // The reward uses a ternary because its score can be 0. With `&&` the 0 itself would become a
  // child of the View, and React Native takes bare numbers just inside text. A score of 5 reads
  // "+5" until the episode is viewed.
  return (
    <EpisodeRow
      episode={episode}
      tokens={tokens}
      isViewed={isViewed}
      picture={<ChatbotIcon chatbotId={chatbotId} size={60} />}
      end={
        <View style={styles.marks}>
          {episode.status !== EpisodeStatus.published && (
            <Chip status="off" label={novelTexts.episodes.draft} />
          )}
          {episode.isFree && <Chip status="pink" label={novelTexts.free} />}
          {!isViewed && rewardIntimacyScore ? (
            <View style={styles.reward}>
              <SvgIcon
                name={darkMode ? 'heart-hexagon-dark' : 'heart-hexagon-light'}
                size={16}
                color={tokens['text-pink-primary']}
              />
              <ThemedText variant="p12" color={tokens['text-pink-primary']}>
                +{rewardIntimacyScore}
              </ThemedText>
            </View>
          ) : null}
        </View>
      }
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({
  marks: { alignItems: 'flex-end', gap: 4 },
  reward: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
