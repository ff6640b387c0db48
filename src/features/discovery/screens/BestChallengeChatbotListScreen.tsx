import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  type BestChallengeChatbot,
  type BestChallengeChatbotSortType,
  useBestChallengeChatbotsBy,
} from '@/api/best-challenge/queries';
import { useStoredSetting } from '@/api/cache/useStoredSetting';
import type { LanguageChoice } from '@/i18n/languageName';
import type { LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { useSoundPlay } from '@/ui/display/useSoundPlay';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListScreen } from '@/ui/lists/ListScreen';
import type { RecordListRef } from '@/ui/lists/RecordList';

import { BestChallengeChatbotListItem } from '../components/BestChallengeChatbotListItem';
import { BestChallengeChatbotSortOptions } from '../components/BestChallengeChatbotSortOptions';

/** Readers of these languages begin with the characters that speak theirs. */
const ownLanguageFirst: readonly LanguageCode[] = ['ko', 'zh_Hant_TW', 'ja'];

/** The best characters. Their order and their language stay chosen for the next time. */
export function BestChallengeChatbotListScreen() {
  const { category: initialCategory, sortBy = 'messageCount.1h' } =
    useScreenParams('BestChallengeChatbotList') ?? {};
  const { translations, appLanguage } = useTranslations();
  const { playSound } = useSoundPlay();
  const list = useRef<RecordListRef>(null);
  const [category, setCategory] = useState(initialCategory);
  const [keptSort, keepSort] = useStoredSetting<BestChallengeChatbotSortType | null>(
    'lastSelectedBestChallengeChatbotSortType',
    null,
  );
  const [keptLanguage, keepLanguage] = useStoredSetting<LanguageChoice | null>(
    'lastSelectedLanguageCode',
    null,
  );
  const sortType = keptSort ?? sortBy;
  const usualLanguage = ownLanguageFirst.includes(appLanguage) ? appLanguage : 'global';
  const languageCode = keptLanguage ?? usualLanguage;
  const entries = useBestChallengeChatbotsBy({
    by: sortType,
    category,
    visibleLanguageCode: languageCode,
    enabled: keptSort !== undefined && keptLanguage !== undefined,
  });

  const fromTheTop =
    <Choice,>(choose: (choice: Choice) => void) =>
    (choice: Choice) => {
      choose(choice);
      list.current?.scrollToTop();
    };

  const renderEntry = (entry: BestChallengeChatbot) => (
    <BestChallengeChatbotListItem
      bestChallengeChatbot={entry}
      from="list-screen"
      onPressVoicePreview={playSound}
      style={styles.row}
    />
  );

  return (
    <ListScreen
      ref={list}
      title={translations['BestChallengeChatbotListScreen.title']}
      {...entries}
      renderItem={renderEntry}
      itemHeight={110}
    >
      <BestChallengeChatbotSortOptions
        sortType={sortType}
        setSortType={fromTheTop(keepSort)}
        languageCode={languageCode}
        setLanguageCode={fromTheTop(keepLanguage)}
        category={category}
        setCategory={fromTheTop(setCategory)}
      />
    </ListScreen>
  );
}

const styles = StyleSheet.create({ row: { marginHorizontal: 20 } });
