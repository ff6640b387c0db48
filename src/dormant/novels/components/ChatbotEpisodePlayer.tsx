/*
 * Plays the scripts of an episode page by page over a full-screen picture. The scripts go from
 * their query into `useChatbotEpisodePlayer`, which hands back the page to draw, the current
 * script and the two ways to move: `onNext` for a tap and `jumpTo` for a chosen option. The page
 * also drives the sounds and the motion layer, while the current script decides whether a choice
 * or a chat offer appears. The last press and a declined chat offer both finish through `end`. The
 * hooks stand above the early return, since React needs them in the same order on each render.
 */
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useChatbotEpisode, useChatbotEpisodeScripts } from '@/api/novels/queries';
import type { EpisodeAddress } from '@/api/novels/records';
import { useReader } from '@/features/novels/hooks/useReader';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { Touchable } from '@/ui/controls/Touchable';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { AnnouncedBox } from '@/ui/layout/AnnouncedBox';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ListNotice } from '@/ui/lists/ListNotice';
import { LoadFailure } from '@/ui/lists/LoadFailure';
import { ThemedText } from '@/ui/text/ThemedText';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { Palette } from '@/ui/theme/palette';
import { textShadow } from '@/ui/theme/textShadow';

import { effectOf, offersChat } from '../episodePage';
import { useChatbotEpisodePlayer } from '../hooks/useChatbotEpisodePlayer';
import { useChatOffer } from '../hooks/useChatOffer';
import { useEpisodeSounds } from '../hooks/useEpisodeSounds';
import { EpisodeChoice } from './EpisodeChoice';
import { EpisodeMotion } from './EpisodeMotion';

type ChatbotEpisodePlayerProps = EpisodeAddress & {
  /** The number of the first script, counted from 1. */
  initialPageId?: number;
};

/** Plays an episode. Each tap leads on. The pictures fill the screen, even behind the header. */
export function ChatbotEpisodePlayer({
  novelId,
  episodeId,
  initialPageId,
}: ChatbotEpisodePlayerProps) {
  // This object is new on each render, so it can't serve as a stable dependency of an effect or a
  // memo.
  const address = { novelId, episodeId };
  const { bottom } = useSafeAreaInsets();
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { toReader } = useReader();
  const scrollView = useRef<ScrollViewInstance>(null);
  // An episode starts muted, and the reader turns the sound on with the switch.
  const [isMuted, setMuted] = useState(true);
  const { data: episode } = useChatbotEpisode(address);
  const episodeNumber = episode?.episodeNumber;
  const scripts = useChatbotEpisodeScripts(address);

  // `replace` takes the player off the stack, so going back from the comments doesn't lead into
  // the finished episode again.
  function end() {
    AnalyticsService.track('ClickChatbotEpisodeEnding', { ...address, episodeNumber });
    navigation.replace('ChatbotNovelEpisodeComment', address);
  }

  // The hook runs before the scripts have arrived, so it gets an empty list at first.
  // `currentScript` can then be missing, which the check further down handles.
  const { page, currentScript, onNext, jumpTo } = useChatbotEpisodePlayer({
    scripts: scripts.data ?? [],
    initialPageId,
    handlePressLast: end,
  });
  useEpisodeSounds(page, isMuted);
  useChatOffer({
    ...address,
    isOffered: offersChat(currentScript),
    text: currentScript?.content,
    onDecline: end,
  });

  // Without a script there are three cases, and their order matters: still loading, no data after
  // loading, and data without a script to show. Just the middle case offers a retry.
  if (!currentScript) {
    const color = Palette.base._0;
    if (scripts.isLoading) return <CustomActivityIndicator loading iconColor={color} />;
    if (!scripts.data)
      return <LoadFailure error={scripts.error} color={color} retry={scripts.refetch} />;
    return <ListNotice isCentred color={color} text={translations['ui.empty']} />;
  }

  // While this is set, a tap on the page doesn't lead on. The reader has to pick an option, and
  // its `jumpTo` names the next place.
  const choice = effectOf(currentScript, 'selection');

  // The tap is tracked even when a choice holds the page back. The page id is sent as a string,
  // with "0" as the fallback.
  function tap() {
    const pageId = String(currentScript?.pageId ?? 0);
    AnalyticsService.track('TapNovelViewer', { ...address, pageId, episodeNumber });
    if (!choice) onNext();
  }

  // The order of the siblings sets what lies on top. Inside the scroll view the touch area comes
  // first, so the options drawn after it get their own presses. The keys restart a part for new
  // content: `EpisodeChoice` for another script, `EpisodeMotion` for another url. When the content
  // changes its size, the view scrolls to the end, so that the newest lines stay in sight.
  return (
    <>
      <RemoteImage uri={page.background} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <Touchable
        role="switch"
        aria-label={translations['characterCall.callScreen.mute']}
        aria-checked={isMuted}
        onPress={() => setMuted(!isMuted)}
        style={styles.mute}
      >
        <SvgIcon name={isMuted ? 'volume-off' : 'volume-on'} size={18} color={Palette.base._0} />
      </Touchable>
      <ScrollView
        ref={scrollView}
        onContentSizeChange={() => scrollView.current?.scrollToEnd()}
        contentContainerStyle={[styles.page, { paddingBottom: bottom + 50 }]}
      >
        <Touchable
          aria-label={translations['chatbotthreadscreen.nextbtnlabel']}
          onPress={tap}
          pressedOpacity={1}
          android_ripple={{ color: hexToRGBA('#000000', 0.1) }}
          style={StyleSheet.absoluteFill}
        />
        <AnnouncedBox style={styles.lines}>
          {page.lines.map((line, index) => (
            <ThemedText key={index} color={Palette.base._0} style={styles.line}>
              {toReader(line)}
            </ThemedText>
          ))}
        </AnnouncedBox>
        {choice && (
          <EpisodeChoice
            {...address}
            key={currentScript.id}
            scriptId={currentScript.id}
            options={choice.options}
            onChoose={(option) => jumpTo(option.jumpTo)}
          />
        )}
      </ScrollView>
      {page.motion ? <EpisodeMotion key={page.motion} url={page.motion} /> : null}
    </>
  );
}

/**
 * `flexGrow` stretches a short page to the full height of the scroll view. The touch area fills
 * that page, so taps beside the few lines count as well.
 */
const styles = StyleSheet.create({
  shade: { backgroundColor: hexToRGBA('#000000', 0.3) },
  page: { flexGrow: 1, justifyContent: 'center', gap: 20, paddingHorizontal: 20 },
  // Taps on the lines go to the page below them.
  lines: { gap: 20, pointerEvents: 'none' },
  line: { lineHeight: 26, ...textShadow },
  mute: { alignSelf: 'flex-end', marginRight: 24, marginBottom: 12 },
});
