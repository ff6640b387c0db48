/*
 * Shows one card that leads to the next episode or, if there is none, to the chat with the
 * character. The missing episode decides this for the title, the text, the facts and the press
 * alike. On the way to an episode, a press has to get through passLock before the cover of that
 * episode replaces the current screen. Without a novel the card is still drawn, but it has no
 * arrow and can't be pressed.
 */
import { StyleSheet, View } from 'react-native';

import { type ChatbotEpisode, type ChatbotNovel, EpisodeStatus } from '@/api/novels/records';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { useChatbotName } from '@/entities/character/useChatbotName';
import { useReader } from '@/features/novels/hooks/useReader';
import { novelTexts } from '@/features/novels/texts';
import { useEnterExistingChatbotThread } from '@/features/start-chat';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { Chip } from '@/ui/controls/Chip';
import { Row } from '@/ui/controls/Row';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useEpisodeLock } from '../hooks/useEpisodeLock';

const texts = novelTexts.board;

type ChatbotCommentEpisodeItemProps = {
  chatbotNovel: ChatbotNovel | null | undefined;
  /**
   * The next episode. Undefined after the last one: then the card leads to the chat with the
   * character.
   */
  episode: ChatbotEpisode | undefined;
};

/** The card that leads on with the story. */
export function ChatbotCommentEpisodeItem({
  chatbotNovel,
  episode,
}: ChatbotCommentEpisodeItemProps) {
  // Hooks have to run on every render, so until the novel is there they get an empty id instead of
  // being skipped.
  const chatbotId = chatbotNovel?.chatbotId ?? '';
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const name = useChatbotName(chatbotId);
  const { handleEnterChattingThread } = useEnterExistingChatbotThread({ chatbotId });
  // The lockState only changes how the card looks. Whether the person may go on is decided by
  // passLock at the moment of the press.
  const { lockState, passLock } = useEpisodeLock({ episode, chatbotId });
  const { toReader } = useReader();
  const isLastEpisode = !episode;
  const isLocked = lockState === 'LOCKED';

  // The novel comes in as a parameter because the card gets a press handler only if there is one,
  // so its id needs no check here.
  async function goOn(novel: ChatbotNovel) {
    // After this line the episode is known to exist, so its id can be read below.
    if (isLastEpisode) return handleEnterChattingThread();
    if (!(await passLock())) return;
    // Replacing keeps the stack from growing with each episode that is read.
    navigation.replace('ChatbotNovelEpisodeCover', { novelId: novel.id, episodeId: episode.id });
  }

  // The facts don't exclude each other: a free draft that is locked shows two chips and the score
  // that opens it. After the last episode this is false, which React draws as nothing.
  const facts = !isLastEpisode && (
    <>
      {episode.status !== EpisodeStatus.published && (
        <Chip status="off" label={novelTexts.episodes.draft} />
      )}
      {episode.isFree && <Chip label={novelTexts.free} />}
      {isLocked && (
        <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']}>
          {fillPlaceholders(texts.unlock, episode.minIntimacyScore)}
        </ThemedText>
      )}
    </>
  );

  return (
    <Row
      picture={
        <View>
          <ChatbotIcon chatbotId={chatbotId} size={60} style={styles.picture} />
          {isLocked && (
            <View style={[styles.picture, styles.veil]}>
              <SvgIcon name="lock" size={24} color={Palette.base._0} />
            </View>
          )}
        </View>
      }
      title={<ThemedText variant="h16">{isLastEpisode ? texts.chat : texts.next}</ThemedText>}
      text={
        <View style={styles.facts}>
          <ThemedText variant="p12">{isLastEpisode ? name : toReader(episode.title)}</ThemedText>
          {facts}
        </View>
      }
      end={chatbotNovel && <SvgIcon name="chevron-right" size={30} />}
      onPress={chatbotNovel ? () => goOn(chatbotNovel) : undefined}
      style={styles.card}
    />
  );
}

/**
 * The icon and the veil share the style with the radius of 10, so the veil, which fills the same
 * box, has the same corners as the picture under it.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, paddingVertical: 14 },
  picture: { borderRadius: 10 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRGBA(Palette.base._100, 0.3),
  },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
});
