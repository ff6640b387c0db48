/*
 * Draws the controls above a list of the best characters: tabs for the order, a button for the
 * language and chips for the hashtag. It keeps no choice itself. The current values come in as
 * props, and each control reports a new choice through its setter, so the parent decides what is
 * stored and loaded.
 */
import { StyleSheet, View } from 'react-native';

import { useChatbotFilterableHashtagsByLanguage } from '@/api/best-challenge/queries';
import type { BestChallengeChatbotSortType, FilterableHashtag } from '@/api/best-challenge/records';
import { ChoiceChips } from '@/features/discovery/components/ChoiceChips';
import { type LanguageChoice, languageName } from '@/i18n/languageName';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { Touchable } from '@/ui/controls/Touchable';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { LanguageFlag } from '@/ui/display/LanguageFlag';
import { TabSwitch } from '@/ui/layout/TabSwitch';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { LanguageModal } from './LanguageModal';

type BestChallengeChatbotSortOptionsProps = {
  sortType: BestChallengeChatbotSortType;
  setSortType: (sortType: BestChallengeChatbotSortType) => void;
  languageCode: LanguageChoice;
  setLanguageCode: (code: LanguageChoice) => void;
  category: FilterableHashtag | undefined;
  setCategory: (category: FilterableHashtag | undefined) => void;
};

/**
 * Maps each order to the part of the translation key that stands for it. The literal types let the
 * compiler check the keys that are put together for the tabs.
 */
const sortNames = {
  chatbotFriendCount: 'popular',
  'messageCount.1h': '1h',
  createdAt: 'recent',
} as const;
/**
 * The order of the tabs on the screen.
 */
const sortOptions = ['chatbotFriendCount', 'messageCount.1h', 'createdAt'] as const;

/** Lets the person choose the order and the language of the best characters. */
export function BestChallengeChatbotSortOptions({
  sortType,
  setSortType,
  languageCode,
  setLanguageCode,
  category,
  setCategory,
}: BestChallengeChatbotSortOptionsProps) {
  const { appLanguage, translations } = useTranslations();
  const { tokens } = useAppearance();
  const { show: askForLanguage } = useAsyncModal(LanguageModal);
  // The hashtags follow the language of the app, not the language chosen for the characters,
  // because their names are read by the person.
  const { data: hashtags = [] } = useChatbotFilterableHashtagsByLanguage(appLanguage);
  const all = translations['browse.entire'];

  async function chooseLanguage() {
    // A null answer leaves the language as it was.
    const code = await askOrNull(askForLanguage({}));
    if (code) setLanguageCode(code);
  }

  // Without an id, no hashtag is found, so the category is cleared and the statistics get the name
  // for the whole list. An id that is not among the loaded hashtags has the same effect.
  function chooseHashtag(id: string | undefined) {
    const hashtag = hashtags.find((each) => each.id === id);
    AnalyticsService.track('ClickButton', {
      buttonName: 'chatbot-hashtag',
      hashtagName: hashtag?.[appLanguage] ?? all,
      languageCode: appLanguage,
    });
    setCategory(hashtag);
  }

  // An order without a tab leaves no tab activated. Hashtags that have no name in the app's
  // language are dropped from the chips, so there are no blank ones.
  return (
    <View>
      <TabSwitch
        size="small"
        tabs={sortOptions}
        activated={sortOptions.find((option) => option === sortType)}
        onPressTab={setSortType}
        tabNameTransform={(option) => {
          // Only the active tab has the long name. With createdAt active, its key ends in
          // sort.recent.long, while the tab of chatbotFriendCount uses sort.popular.short.
          const length = option === sortType ? 'long' : 'short';
          return translations[`BestChallengeChatbotListScreen.sort.${sortNames[option]}.${length}`];
        }}
        lineColor={tokens['text-pink-primary']}
      />
      <View style={styles.filters}>
        <Touchable onPress={chooseLanguage} style={styles.language}>
          <LanguageFlag code={languageCode} />
          <ThemedText variant="h12">{languageName(languageCode, translations)}</ThemedText>
        </Touchable>
        <View style={[styles.divider, { backgroundColor: tokens['base-grayscale-semiLight'] }]} />
        <ChoiceChips
          type="pale"
          allName={all}
          choices={hashtags.flatMap(({ id, [appLanguage]: name }) => (name ? { id, name } : []))}
          chosenId={category?.id}
          onChoose={chooseHashtag}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10 },
  language: { flexDirection: 'row', alignItems: 'center', gap: 6, marginHorizontal: 20 },
  divider: { width: 1, height: 20 },
});
