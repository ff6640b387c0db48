import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useBestChallengeChatbotsBy } from '@/api/best-challenge/queries';
import type {
  BestChallengeChatbot,
  BestChallengeChatbotSortType,
  FilterableHashtag,
} from '@/api/best-challenge/records';
import { useStoredSetting } from '@/api/cache/useStoredSetting';
import type { LanguageChoice } from '@/i18n/languageName';
import type { LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { RecordList, type RecordListRef } from '@/ui/lists/RecordList';

import { BestChallengeChatbotListItem } from './BestChallengeChatbotListItem';
import { BestChallengeChatbotSortOptions } from './BestChallengeChatbotSortOptions';

type BestChallengeChatbotVerticalListProps = {
  /** The place of the list, for the statistics. */
  from: string;
  excludeChatbotIds?: readonly string[];
  /** The hashtag that is chosen at the start. */
  categoryOption?: FilterableHashtag;
  /** Used until the person has chosen an order. */
  sortBy?: BestChallengeChatbotSortType;
  onPressVoicePreview?: (url: string) => void;
  /** The width of a row. By default, it is the width of the screen. */
  itemSize?: number;
};

/** People who read these languages see characters of their own language first. */
const ownLanguageFirst: readonly LanguageCode[] = ['ko', 'zh_Hant_TW', 'ja'];

/** The list of the best characters. The app remembers the chosen order and language. */
export function BestChallengeChatbotVerticalList({
  from,
  excludeChatbotIds = [],
  categoryOption,
  sortBy = 'messageCount.1h',
  onPressVoicePreview,
  itemSize,
}: BestChallengeChatbotVerticalListProps) {
  const { appLanguage } = useTranslations();
  const list = useRef<RecordListRef>(null);
  const [category, setCategory] = useState(categoryOption);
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
  const { items, ...entries } = useBestChallengeChatbotsBy({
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
      from={from}
      onPressVoicePreview={onPressVoicePreview}
      style={[styles.row, itemSize !== undefined && { width: itemSize }]}
    />
  );

  return (
    <>
      <BestChallengeChatbotSortOptions
        sortType={sortType}
        setSortType={fromTheTop(keepSort)}
        languageCode={languageCode}
        setLanguageCode={fromTheTop(keepLanguage)}
        category={category}
        setCategory={fromTheTop(setCategory)}
      />
      <RecordList
        {...entries}
        ref={list}
        items={items?.filter(({ id }) => !excludeChatbotIds.includes(id))}
        renderItem={renderEntry}
        itemHeight={110}
      />
    </>
  );
}

const styles = StyleSheet.create({ row: { marginHorizontal: 20 } });
