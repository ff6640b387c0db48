/*
 * Shows a novel under its cover picture: the head, an optional banner, the characters, then a tab
 * with either the introduction or the episodes. The route params hold the novel's id and the
 * chosen tab, so pressing a tab rewrites the params and the screen renders again from them. The
 * scrolling content waits until both the novel and the banner setting have answered. After that,
 * an undefined novel brings up the failure with a retry, and null brings up the notice for an
 * empty result.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useChatbotNovelById } from '@/api/novels/queries';
import type { NovelDetailTab } from '@/dormant/routes';
import { ChatbotNovelThumbnail } from '@/features/novels/components/ChatbotNovelThumbnail';
import { novelTexts } from '@/features/novels/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { TabSwitch } from '@/ui/layout/TabSwitch';
import { useAppWidth } from '@/ui/layout/useAppWidth';
import { useLightStatusSigns } from '@/ui/layout/useLightStatusSigns';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListNotice } from '@/ui/lists/ListNotice';
import { LoadFailure } from '@/ui/lists/LoadFailure';
import { ThemedText } from '@/ui/text/ThemedText';
import { hexToRGBA } from '@/ui/theme/colorOpacity';
import { PrimitiveColorsMapping } from '@/ui/theme/colorTokens';
import { Palette } from '@/ui/theme/palette';

import { ChatbotCharacter } from '../components/ChatbotCharacter';
import { ChatbotEpisodeList } from '../components/ChatbotEpisodeList';
import { ChatbotNovelSystemBanner } from '../components/ChatbotNovelSystemBanner';
import { NovelHead } from '../components/NovelHead';
import { NovelIntroduction } from '../components/NovelIntroduction';
import { OtherNovels } from '../components/OtherNovels';
import { useChatbotNovelBanner } from '../hooks/useChatbotNovelBanner';

/**
 * The order here is the order handed to the tab switch. The names also serve as keys for the tab
 * texts.
 */
const tabs: readonly NovelDetailTab[] = ['introduction', 'episodes'];
/**
 * The page uses the dark colours in any theme, which is why the tab switch and the episode list
 * are told to be dark as well.
 */
const tokens = PrimitiveColorsMapping.dark;
/** The space for the back button if there is no cover behind it, in points. */
const BAR_HEIGHT = 56;

/** The page of a novel: what it is about, its episodes, and the characters for a chat. */
export function ChatbotNovelDetailScreen() {
  // Without a tab in the params the episodes open, although the introduction stands first in the
  // switch.
  const { novelId, tab = 'episodes' } = useScreenParams('ChatbotNovelDetail');
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { top, bottom } = useSafeAreaInsets();
  const width = useAppWidth();
  const { height } = useWindowDimensions();
  useLightStatusSigns();
  // Undefined and null mean different things for `novel`: no answer yet or a failure, and an
  // answer without a novel. The strict comparisons below depend on that.
  const { data: novel, isPending, refetch } = useChatbotNovelById({ novelId });
  const banner = useChatbotNovelBanner();
  // Both are undefined without a notice. The banner renders only if its hook found the notice
  // complete, so it does not meet that case.
  const { linkUrl, image } = banner.chatbotNovelSetting?.notice ?? {};
  // Waits for the banner, too. If it came later, it would move the page while somebody is about to
  // touch it.
  const isLoading = isPending || banner.isPending;
  // An empty list counts as false through its length of 0, so `[]` falls back to the novel's own
  // `chatbotId`. The row below renders only with a novel, so the fallback for a missing one never
  // reaches a character.
  const characters = novel?.characters?.length ? novel.characters : [novel?.chatbotId ?? ''];

  // The cover is a square as wide as the app and lies behind the scrolling content, which starts
  // half that width below the inset. With a width of 400 and an inset of 40, the cover ends at 400
  // and the panel begins at 240, so it overlaps the lower part of the picture.
  return (
    <View role="main" style={styles.screen}>
      {novel && (
        <ChatbotNovelThumbnail
          chatbotId={novel.chatbotId}
          thumbnailImageUrl={novel.thumbnailImageUrl}
          style={[styles.cover, { width, height: width }]}
        />
      )}
      <View style={[styles.back, { top: top + 8 }]}>
        <BackButton color={Palette.base._0} />
      </View>
      <CustomActivityIndicator loading={isLoading} iconColor={Palette.base._0} />
      {!isLoading && (
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          style={{ marginTop: top }}
          contentContainerStyle={[styles.column, { paddingTop: novel ? width / 2 : BAR_HEIGHT }]}
        >
          <View style={[styles.panel, { paddingBottom: bottom }]}>
            <NovelHead novelId={novelId} novel={novel} />
            {banner.showChatbotNovelSystemBanner && (
              <View style={styles.section}>
                <ChatbotNovelSystemBanner
                  url={linkUrl}
                  imageUrl={image?.src}
                  aspectRatio={image?.aspectRatio}
                />
              </View>
            )}
            <View style={styles.section}>
              <ThemedText role="heading" aria-level={2} variant="h18" color={Palette.base._0}>
                {novelTexts.page.chat}
              </ThemedText>
              {novel && (
                <View style={styles.characters}>
                  {characters.map((chatbotId) => (
                    <ChatbotCharacter key={chatbotId} chatbotId={chatbotId} />
                  ))}
                </View>
              )}
            </View>
            {/* With a shorter tab, the page would jump when the person chooses it. */}
            <View style={{ minHeight: height - top }}>
              <TabSwitch
                tabs={tabs}
                activated={tab}
                onPressTab={(next) => navigation.setParams({ tab: next })}
                tabNameTransform={(name) => novelTexts.page.tabs[name]}
                theme="dark"
              />
              {novel === undefined && (
                <LoadFailure retry={refetch} color={tokens['text-grayscale-tertiary']} />
              )}
              {novel === null && (
                <ListNotice
                  text={translations['ui.empty']}
                  color={tokens['text-grayscale-tertiary']}
                />
              )}
              {novel && tab === 'introduction' && <NovelIntroduction novel={novel} />}
              {novel && tab === 'episodes' && <ChatbotEpisodeList chatbotNovel={novel} darkMode />}
              {novel && <OtherNovels novel={novel} />}
            </View>
          </View>
        </ScrollView>
      )}
    </View>
  );
}

/**
 * `cover` and `back` are positioned absolutely, so neither takes space from the scroll view. The
 * back button needs its `zIndex` because the scroll view comes later in the tree and would
 * otherwise cover it. `flexGrow` stretches the panel to the bottom when there is little content.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: tokens['base-grayscale-background'] },
  cover: { position: 'absolute', top: 0 },
  column: { flexGrow: 1 },
  panel: {
    flexGrow: 1,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: tokens['base-grayscale-background'],
  },
  section: { gap: 16, paddingHorizontal: 20, paddingBottom: 24 },
  characters: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  back: {
    position: 'absolute',
    zIndex: 1,
    left: 16,
    padding: 6,
    borderRadius: 18,
    // Texts scroll below this bar.
    backgroundColor: hexToRGBA(Palette.base._100, 0.85),
  },
});
