/*
 * Draws a card with the novel's icon, title, status and counts, and two buttons. The pencil opens
 * the novel's page on the website; the chevron switches isExpanded, which adds LatestEpisodes
 * below. That panel gets the same onPressLink as the pencil, so its link leads to the same page.
 * LatestEpisodes is mounted only while the card is open, so a closed card does not use its episode
 * query.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatbotNovel } from '@/api/novels/records';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { useReader } from '@/features/novels/hooks/useReader';
import { novelTexts } from '@/features/novels/texts';
import { humanize } from '@/i18n/humanize';
import { useTranslations } from '@/i18n/useTranslations';
import { Chip } from '@/ui/controls/Chip';
import { IconButton } from '@/ui/controls/IconButton';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useOpenWebAddress } from '@/ui/toasts/useOpenWebAddress';

import { novelSite } from '../novelSite';
import { LatestEpisodes } from './LatestEpisodes';

const texts = novelTexts.own;
/**
 * Typed so that a lookup may give undefined, which makes the code below check for a status without
 * a name.
 */
const statusNames: Readonly<Record<string, string | undefined>> = texts.status;

/** One of the person's own novels. A press opens the numbers of its newest episodes. */
export function NovelListItem({ novel }: { novel: ChatbotNovel }) {
  const { id: novelId, chatbotId, title, status, viewCount, commentCount } = novel;
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const { toReader } = useReader();
  const openWebAddress = useOpenWebAddress();
  // Each card has its own state, so several can be open at once. A card that is unmounted is
  // closed when it comes back.
  const [isExpanded, setExpanded] = useState(false);
  // Returns the promise, as the type of LatestEpisodes' onPressLink asks.
  const onPressLink = () => openWebAddress(novelSite.novel(novelId));
  // Sets the chips off from the card's tinted background. The panel of LatestEpisodes uses the
  // same token.
  const ground = { backgroundColor: tokens['base-grayscale-background'] };
  // Without a name, the status chip is left out and the two counts move up to the front.
  const statusName = statusNames[status];

  return (
    <View style={[styles.card, { backgroundColor: tokens['base-primary-light'] }]}>
      <View style={styles.novel}>
        <ChatbotIcon chatbotId={chatbotId} size={60} />
        <View style={styles.words}>
          <ThemedText variant="h16" numberOfLines={1}>
            {toReader(title)}
          </ThemedText>
          <View style={styles.chips}>
            {statusName && <Chip status="off" label={statusName} style={ground} />}
            <Chip
              status="off"
              leftComponent={<SvgIcon name="eye" size={12} />}
              label={humanize(viewCount ?? 0) + texts.views}
              style={[styles.count, ground]}
            />
            <Chip
              status="off"
              leftComponent={<SvgIcon name="comment" size={12} />}
              label={humanize(commentCount ?? 0) + texts.comments}
              style={[styles.count, ground]}
            />
          </View>
        </View>
        <View style={styles.buttons}>
          <IconButton
            name="pencil1"
            label={translations['ui.edit']}
            variant="naked"
            size={20}
            onPress={onPressLink}
          />
          <IconButton
            name="chevron-down"
            label={texts.episodes}
            aria-expanded={isExpanded}
            variant="naked"
            size={20}
            onPress={() => setExpanded(!isExpanded)}
            style={isExpanded && styles.turned}
          />
        </View>
      </View>
      {isExpanded && <LatestEpisodes novelId={novelId} onPressLink={onPressLink} />}
    </View>
  );
}

/**
 * The words start from a width of 140 and grow into the free space. With an icon of 60, two gaps
 * of 10 and buttons of 20 + 20 + 20, a row needs 280. Margins and padding of the card add 68, so
 * the buttons wrap below a screen width of about 348. There, justifyContent keeps them on the
 * right.
 */
const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: 20, marginBottom: 10, padding: 14, borderRadius: 20 },
  novel: {
    flexDirection: 'row',
    // On a narrow phone, the buttons are below the text.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
  },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 140, gap: 8 },
  buttons: { flexDirection: 'row', gap: 20 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  count: { flexDirection: 'row', gap: 3 },
  turned: { transform: [{ rotate: '180deg' }] },
});
