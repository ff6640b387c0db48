/*
 * Shows the episodes of one novel in a column, under a switch for their order. The chosen order is
 * local state and goes into the query, so a press on the switch asks for another list and nothing
 * is sorted here. Waiting, failure and an empty list each return early, and the switch appears
 * just with a filled list. The type of an episode picks its row component, and both components
 * take the same props.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isRetired } from '@/api/client/ApiError';
import { useChatbotEpisodes } from '@/api/novels/queries';
import type { ChatbotNovel, EpisodeOrderDirection } from '@/api/novels/records';
import { novelTexts } from '@/features/novels/texts';
import { useTranslations } from '@/i18n/useTranslations';
import { SortSwitch } from '@/ui/controls/SortSwitch';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { Divider } from '@/ui/layout/Divider';
import { ListNotice } from '@/ui/lists/ListNotice';
import { LoadFailure } from '@/ui/lists/LoadFailure';
import { PrimitiveColorsMapping } from '@/ui/theme/colorTokens';

import { ChatbotEpisodeListItem } from './ChatbotEpisodeListItem';
import { ChatbotHiddenEpisodeListItem } from './ChatbotHiddenEpisodeListItem';

type ChatbotEpisodeListProps = { chatbotNovel: ChatbotNovel; darkMode?: boolean };

export function ChatbotEpisodeList({ chatbotNovel, darkMode = false }: ChatbotEpisodeListProps) {
  const { translations } = useTranslations();
  const [order, setOrder] = useState<EpisodeOrderDirection>('asc');
  const {
    data: episodes,
    isPending,
    error,
    refetch,
  } = useChatbotEpisodes({ novelId: chatbotNovel.id, orderDirectionStr: order });
  const tokens = PrimitiveColorsMapping[darkMode ? 'dark' : 'light'];
  // This check comes first because `episodes` is undefined during the first load too, which the
  // checks below would take for a failure or an empty list.
  if (isPending) {
    return (
      <CustomActivityIndicator
        loading
        absoluteFill={false}
        iconColor={tokens['text-grayscale-primary']}
        style={styles.loading}
      />
    );
  }
  // Episodes that are there win over an error. A retired error without episodes skips the retry
  // screen and ends in the empty notice below.
  if (!episodes && !isRetired(error)) {
    return <LoadFailure retry={refetch} color={tokens['text-grayscale-tertiary']} />;
  }
  if (!episodes?.length) {
    return <ListNotice text={translations['ui.empty']} color={tokens['text-grayscale-tertiary']} />;
  }
  return (
    <View>
      <SortSwitch
        order={order}
        onChange={setOrder}
        labels={novelTexts.episodes.order}
        colors={{
          chosen: tokens['text-pink-primary'],
          other: tokens['text-grayscale-tertiary'],
        }}
      />
      {episodes.map((episode, index) => {
        // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for
        // this variable.
        const Item =
          episode.type === 'hidden' ? ChatbotHiddenEpisodeListItem : ChatbotEpisodeListItem;
        // The divider stands before each row but the first, so three episodes get two dividers.
        return (
          <Fragment key={episode.id}>
            {index > 0 && <Divider backgroundColor={tokens['base-grayscale-semiLight']} />}
            <Item chatbotNovel={chatbotNovel} episode={episode} darkMode={darkMode} />
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ loading: { paddingVertical: 64 } });
