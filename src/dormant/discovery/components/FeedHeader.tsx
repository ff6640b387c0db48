/*
 * Lays a shaded row of controls over the top of a page, with a back button, the title and three
 * icon buttons that each navigate to another screen. It takes no props and holds no state, so the
 * destinations are fixed here. The row is positioned absolutely and takes no room in the layout,
 * which means that the content below has to reckon with being partly covered.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { discoveryTexts } from '@/features/discovery/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { IconButton } from '@/ui/controls/IconButton';
import { BackButton } from '@/ui/layout/BackButton';
import { screenHeaderRow } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';
import { verticalGradient } from '@/ui/theme/verticalGradient';

/**
 * The header above the feed: its name, and buttons for its settings, the liked scenes, and the
 * search.
 */
export function FeedHeader() {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  // This inset becomes padding inside the shaded box, so the gradient reaches the top edge of the
  // screen while the buttons stay clear of the status bar.
  const { top } = useSafeAreaInsets();
  // Shared by the three icon buttons. Without "as const", the variant would widen to string and no
  // longer fit a prop that accepts only certain names.
  const white = { variant: 'naked', color: Palette.base._0 } as const;

  // Of the three icon buttons, this is the one whose press is also tracked, hence a function of
  // its own.
  function openLiked() {
    AnalyticsService.track('ClickRecommendation', { type: 'archive' });
    navigation.navigate('UserLikedFirstSituationList');
  }

  return (
    <View style={[styles.shade, { paddingTop: top }]}>
      <View style={styles.row}>
        <BackButton color={Palette.base._0} />
        <ThemedText role="heading" variant="h20" color={Palette.base._0} style={styles.title}>
          {discoveryTexts.feed}
        </ThemedText>
        <IconButton
          {...white}
          name="setting-adjust"
          label={translations['app.forYouSetting.title']}
          size={24}
          onPress={() => navigation.navigate('ChatbotRecommendationSetting')}
        />
        <IconButton
          {...white}
          name="heart-folder"
          label={translations['app.userLikedSituation.header.title']}
          size={22}
          onPress={openLiked}
        />
        <IconButton
          {...white}
          name="search"
          label={translations['ui.search']}
          size={24}
          onPress={() => navigation.navigate('ChatbotSelect', { initialStep: 2 })}
        />
      </View>
    </View>
  );
}

/**
 * The shade and the row let touches pass between their buttons, and the title takes none, so the
 * content behind can still be swiped there. In the row, the margin has to come after the spread to
 * replace the shared value.
 */
const styles = StyleSheet.create({
  shade: {
    ...verticalGradient('#000000', 'rgba(0, 0, 0, 0)'),
    position: 'absolute',
    zIndex: 1,
    top: 0,
    right: 0,
    left: 0,
    paddingBottom: 24,
    pointerEvents: 'box-none',
  },
  row: { ...screenHeaderRow, gap: 16, marginVertical: 0, pointerEvents: 'box-none' },
  title: { flex: 1, pointerEvents: 'none' },
});
