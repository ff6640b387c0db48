/*
 * Frames the player for one episode with a header that shows the title and the number of comments,
 * and records that the reader has viewed the episode. The record is sent when the screen opens,
 * not when the episode ends. The player gets only the two ids, so it shares no state with the
 * header here.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useChatbotEpisode } from '@/api/novels/queries';
import { useReader } from '@/features/novels/hooks/useReader';
import { novelTexts } from '@/features/novels/texts';
import { groupDigits } from '@/i18n/groupDigits';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useLightStatusSigns } from '@/ui/layout/useLightStatusSigns';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

import { useUpsertChatbotEpisodeViewedUserMutation } from '../api/mutations';
import { ChatbotEpisodePlayer } from '../components/ChatbotEpisodePlayer';

const white = Palette.base._0;

export function ChatbotNovelEpisodeScreen() {
  const { novelId, episodeId } = useScreenParams('ChatbotNovelEpisode');
  const { top } = useSafeAreaInsets();
  useLightStatusSigns();
  const navigation = useScreenNavigation();
  const { appLanguage } = useTranslations();
  const { uid, toReader } = useReader();
  const { data: episode } = useChatbotEpisode({ novelId, episodeId });
  // Reads 0 until the episode has loaded. The same text serves both the label for screen readers
  // and the visible count.
  const comments = groupDigits(episode?.commentCount ?? 0, appLanguage);

  const { mutate: markViewed } = useUpsertChatbotEpisodeViewedUserMutation();
  // Runs once the reader's id is known, and again if it or the episode changes. Without an id
  // nothing is sent; when it arrives later, the changed dependency runs the effect again.
  useEffect(() => {
    if (uid) markViewed({ novelId, episodeId, uid });
  }, [markViewed, novelId, episodeId, uid]);

  // The header comes before the player in the tree, so it needs the `zIndex` of its style to stay
  // on top. The padding keeps its title below the status bar.
  return (
    <View role="main" style={styles.screen}>
      <View style={[styles.header, { paddingTop: top }]}>
        <ScreenHeader
          title={toReader(episode?.title)}
          titleColor={white}
          leftComponent={<BackButton color={white} />}
          rightComponent={
            <Touchable
              aria-label={`${novelTexts.comments} ${comments}`}
              onPress={() =>
                navigation.navigate('ChatbotNovelEpisodeComment', { novelId, episodeId })
              }
              style={styles.comments}
            >
              <SvgIcon name="comment" size={20} color={white} />
              <ThemedText variant="p14" color={white}>
                {comments}
              </ThemedText>
            </Touchable>
          }
        />
      </View>
      <ChatbotEpisodePlayer novelId={novelId} episodeId={episodeId} />
    </View>
  );
}

/**
 * `box-none` lets touches on the empty parts of the header go through to the player, while the
 * buttons still react.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Palette.base._100 },
  // The header is above the player, which also fills the area behind it.
  header: { zIndex: 1, pointerEvents: 'box-none' },
  comments: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
