/*
 * Presents an episode with its title, reward, price and comment count, and leads the reader into
 * it. Pressing the main button runs a chain in which an earlier step can stop the later ones: the
 * payment check, the closeness lock, the reader's name for the prologue, and finally the hook that
 * buys and opens. Meanwhile the background pictures of the scripts are loaded ahead. The comments
 * button skips this chain and opens its screen with the same address.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { answerOf } from '@/api/cache/answerOf';
import {
  useChatbotEpisode,
  useChatbotEpisodeScripts,
  useChatbotNovelById,
  useIsChatbotEpisodePaidUser,
} from '@/api/novels/queries';
import type { ChatbotEpisode } from '@/api/novels/records';
import { ContentId } from '@/dormant/shared/api/content-points/ContentId';
import { priceOf, useContentPoint } from '@/dormant/shared/api/content-points/queries';
import { useReader } from '@/features/novels/hooks/useReader';
import { novelTexts } from '@/features/novels/texts';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { JamBadge } from '@/ui/controls/JamBadge';
import { Touchable } from '@/ui/controls/Touchable';
import { preloadImages } from '@/ui/display/preloadImages';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { BackButton } from '@/ui/layout/BackButton';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

import { StoryCover } from '../components/StoryCover';
import { useAskReaderName } from '../hooks/useAskReaderName';
import { useEnterChatbotEpisode } from '../hooks/useEnterChatbotEpisode';
import { useEpisodeLock } from '../hooks/useEpisodeLock';

/**
 * Shown on the badge while no price is known. The purchase itself is not given this number.
 */
const USUAL_PRICE = 10;
/**
 * Counts from this value on are cut: 998 shows as 998, but 999 and 5000 both show as 999+.
 */
const MOST_COUNTED = 999;

const white = Palette.base._0;

/**
 * A title wins over a number. The number 0 counts as false, so an untitled episode 0 gets the
 * prologue text, as does a missing episode, while the number 3 fills the episode text.
 */
function labelOf(episode: ChatbotEpisode | null | undefined) {
  if (episode?.title) return episode.title;
  return episode?.episodeNumber
    ? fillPlaceholders(novelTexts.episode, episode.episodeNumber)
    : novelTexts.prologue;
}

/** The title page of an episode. Here, people buy and open it. */
export function ChatbotNovelEpisodeCoverScreen() {
  const address = useScreenParams('ChatbotNovelEpisodeCover');
  const navigation = useScreenNavigation();
  const { uid, toReader } = useReader();
  const { data: novel, isLoading: isNovelLoading } = useChatbotNovelById(address);
  // The hooks below receive the fallback until the novel has loaded. The main button is disabled
  // during that time, so nobody can start the chain with it.
  const chatbotId = novel?.chatbotId ?? '';
  const { data: episode, isLoading: isEpisodeLoading } = useChatbotEpisode(address);
  const isLoading = isNovelLoading || isEpisodeLoading;
  const paid = useIsChatbotEpisodePaidUser({ ...address, uid });
  const { data: point } = useContentPoint(ContentId.PURCHASE_CHATBOT_NOVEL_EPISODE);
  const { passLock } = useEpisodeLock({ episode, chatbotId });
  const askReaderName = useAskReaderName(chatbotId);
  const { enterChatbotEpisode } = useEnterChatbotEpisode(address);

  const { data: scripts } = useChatbotEpisodeScripts(address);
  // Scripts without a picture yield `[]`, which `flatMap` drops, so only real addresses are
  // preloaded.
  useEffect(() => {
    preloadImages(scripts?.flatMap(({ backgroundImage }) => backgroundImage?.src || []) ?? []);
  }, [scripts]);

  async function enter() {
    AnalyticsService.track('ClickChatbotNovelCoverCTA', {
      ...address,
      episodeNumber: episode?.episodeNumber,
    });
    // Readers who have paid never meet the lock, because `passLock` runs only after an unpaid
    // answer. It shows its own dialog and may lead to the chat, so a false result needs no message
    // here.
    if (!(await answerOf(paid)) && !(await passLock())) return undefined;
    const isPrologue = episode?.episodeNumber === 0;
    if (isPrologue && !(await askReaderName())) return undefined;
    // Comes last because this call may buy the episode: a reader who stops at the lock or at the
    // name must not have paid already.
    return enterChatbotEpisode();
  }

  // Stays false while either answer is open, so that no price flashes up on an episode that turns
  // out to be free or paid.
  const isForSale = !isLoading && !episode?.isFree && !paid.isLoading && !paid.data;
  const comments = episode?.commentCount ?? 0;
  const commentCount = comments < MOST_COUNTED ? String(comments) : `${MOST_COUNTED}+`;

  return (
    <StoryCover
      chatbotId={chatbotId}
      leftComponent={<BackButton color={white} />}
      words={
        <>
          <ThemedText role="heading" variant="h24" color={white} style={styles.words}>
            {toReader(novel?.title)}
          </ThemedText>
          {!isLoading && (
            <ThemedText variant="h22" color={white} style={styles.words}>
              {toReader(labelOf(episode))}
            </ThemedText>
          )}
          {episode?.isFree && <Chip label={novelTexts.free} />}
        </>
      }
    >
      {episode?.rewardIntimacyScore ? (
        <ThemedText variant="p14" color={white} style={styles.reward}>
          {fillPlaceholders(novelTexts.cover.reward, episode.rewardIntimacyScore)}
        </ThemedText>
      ) : null}
      <View style={styles.actions}>
        <Button
          variant="white"
          disabled={isLoading}
          end={
            isForSale && (
              <JamBadge amount={priceOf(point) ?? USUAL_PRICE} prevPrice={point?.pointAmount} />
            )
          }
          onPress={enter}
          style={styles.enter}
        >
          {novelTexts.cover.enter}
        </Button>
        <Touchable
          aria-label={`${novelTexts.comments} ${commentCount}`}
          onPress={() => navigation.navigate('ChatbotNovelEpisodeComment', address)}
          style={styles.comments}
        >
          <SvgIcon name="comment" size={40} color={white} />
          <ThemedText variant="h10" color={white} style={styles.count}>
            {commentCount}
          </ThemedText>
        </Touchable>
      </View>
    </StoryCover>
  );
}

/**
 * `count` sits absolutely in the corner of the comments button, so a longer number does not push
 * the icon aside.
 */
const styles = StyleSheet.create({
  words: { textAlign: 'right' },
  reward: { textAlign: 'center' },
  actions: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 8 },
  enter: { flex: 1 },
  comments: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  count: { position: 'absolute', top: 0, right: 0, minWidth: 16 },
});
