/*
 * Fills an `EpisodeRow` for an episode with a keyword, and keeps that keyword out of the row while
 * the episode is locked. The viewed flag and the hidden session together give one status, which
 * decides the picture, the hint mark, the text and what a press does. An open episode leads to its
 * cover screen. A locked one shows `HiddenStoryModal`, and the answer "chat" from there takes the
 * reader into the chat with the character.
 */
import { StyleSheet, View } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import {
  useChatbotHiddenEpisodeSession,
  useIsChatbotEpisodeViewedUser,
} from '@/api/novels/queries';
import { EpisodeStatus } from '@/api/novels/records';
import { useAuthUserId } from '@/api/session/authState';
import { novelTexts } from '@/features/novels/texts';
import { useEnterExistingChatbotThread } from '@/features/start-chat';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { Chip } from '@/ui/controls/Chip';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { PrimitiveColorsMapping } from '@/ui/theme/colorTokens';
import { Palette } from '@/ui/theme/palette';

import { type EpisodeListItemProps, EpisodeRow } from './EpisodeRow';
import { HiddenStoryModal } from './HiddenStoryModal';

/** "SOLVED" means that the character has said the keyword. */
type HiddenEpisodeState = 'VIEWED' | 'SOLVED' | 'LOCKED';

/** An episode that opens when the character has said its keyword in the reader's chat. */
export function ChatbotHiddenEpisodeListItem({
  chatbotNovel,
  episode,
  darkMode = false,
}: EpisodeListItemProps) {
  const { id: novelId, chatbotId } = chatbotNovel;
  const { id: episodeId, episodeNumber, payload } = episode;
  const { translations } = useTranslations();
  const tokens = PrimitiveColorsMapping[darkMode ? 'dark' : 'light'];
  const navigation = useScreenNavigation();
  const { show } = useAsyncModal(HiddenStoryModal);
  // The hook has to be called here during render. The function it returns runs much later, after
  // the dialog has been answered.
  const { handleEnterChattingThread } = useEnterExistingChatbotThread({ chatbotId });
  const { isLoading: isChatbotLoading } = useChatbotById({ chatbotId });
  const { data: session } = useChatbotHiddenEpisodeSession({ novelId, episodeId });
  const { data: isViewed = false } = useIsChatbotEpisodeViewedUser({
    novelId,
    episodeId,
    uid: useAuthUserId(),
  });
  // A session that hasn't loaded or doesn't exist counts as locked, so the row never shows the
  // keyword too early.
  const opened = session?.rewarded ? 'SOLVED' : 'LOCKED';
  // Viewed wins over the session: with `isViewed` true and `rewarded` false the status is "VIEWED"
  // and the episode stays open. With both false it is "LOCKED".
  const status: HiddenEpisodeState = isViewed ? 'VIEWED' : opened;
  const isLocked = status === 'LOCKED';

  async function open() {
    // Presses do nothing until the chatbot query has finished loading. Its data isn't read here,
    // just its loading state.
    if (isChatbotLoading) return;
    AnalyticsService.track('ClickEpisode', {
      novelId,
      episodeId,
      chatbotId,
      episodeNumber,
      status,
    });
    // "VIEWED" and "SOLVED" behave alike from here on. They differ in the tracked status and in
    // the tint of the row.
    if (!isLocked) {
      navigation.navigate('ChatbotNovelEpisodeCover', { novelId, episodeId });
      return;
    }
    // The function waits here for as long as the dialog is open. Any answer but "chat" leaves the
    // reader in the list.
    const answer = await askOrNull(show({ novelId, episodeId, chatbotId }));
    if (answer === 'chat') await handleEnterChattingThread();
  }

  // The reward picture and the keyword come from the payload and replace the lock and the locked
  // text together, because both depend on `isLocked`. The draft chip depends on the episode's own
  // status, so a locked episode can carry it too.
  return (
    <EpisodeRow
      episode={episode}
      tokens={tokens}
      isViewed={isViewed}
      picture={
        isLocked ? (
          <View style={[styles.picture, styles.lock]}>
            <SvgIcon
              name="lock"
              label={translations['ui.locked']}
              size={24}
              color={Palette.base._0}
            />
          </View>
        ) : (
          <RemoteImage uri={payload?.rewardImage?.src} style={styles.picture} />
        )
      }
      mark={
        isLocked && (
          <View style={styles.line}>
            <SvgIcon name="info-circle" size={14} color={tokens['base-etc-violet']} />
            <ThemedText variant="p12" color={tokens['base-etc-violet']}>
              {novelTexts.episodes.hint}
            </ThemedText>
          </View>
        )
      }
      onPress={open}
    >
      <View style={styles.line}>
        {episode.status !== EpisodeStatus.published && (
          <Chip status="off" label={novelTexts.episodes.draft} />
        )}
        <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']} style={styles.text}>
          {isLocked ? novelTexts.episodes.locked : payload?.keyword}
        </ThemedText>
      </View>
    </EpisodeRow>
  );
}

/**
 * A radius of 30 is half of 60, which makes the picture a circle. The size equals that of the icon
 * in `ChatbotEpisodeListItem`, so the titles of both kinds of row line up.
 */
const styles = StyleSheet.create({
  picture: { width: 60, height: 60, borderRadius: 30 },
  lock: { alignItems: 'center', justifyContent: 'center', backgroundColor: Palette.base._90 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
