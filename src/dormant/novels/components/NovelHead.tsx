/*
 * Draws the top of a novel's page: title, author, heart button, tags and three counts. The novel
 * comes from the parent, while the author and the chatbot are looked up here by the ids in it.
 * Each part copes with missing data by itself, so the head can be drawn before the novel is there
 * and fills up as the queries answer. The heart depends on novelId alone, not on the loaded novel.
 */
import { StyleSheet, View } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import type { ChatbotNovel } from '@/api/novels/records';
import { useUserById } from '@/api/users/queries';
import { ChatbotTagSection } from '@/entities/hashtag/ChatbotTagSection';
import { useReader } from '@/features/novels/hooks/useReader';
import { novelTexts } from '@/features/novels/texts';
import { IconButton } from '@/ui/controls/IconButton';
import type { IconName } from '@/ui/icons/iconPaths';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { LabelledBox } from '@/ui/layout/LabelledBox';
import { ThemedText } from '@/ui/text/ThemedText';
import { PrimitiveColorsMapping } from '@/ui/theme/colorTokens';

import { formatNumber } from '../formatNumber';
import { useHandleChatbotNovelInterest } from '../hooks/useHandleChatbotNovelInterest';

/**
 * Taken from the dark colors once, outside of the components, so the head looks the same whichever
 * theme the person uses.
 */
const tokens = PrimitiveColorsMapping.dark;

type NovelHeadProps = {
  /**
   * Passed separately because the interest hook needs it even while `novel` is undefined or null.
   */
  novelId: string;
  /** Null if it could not be loaded. */
  novel?: ChatbotNovel | null;
};

/** The title of a novel, its author, and how many people are interested in it. */
export function NovelHead({ novelId, novel }: NovelHeadProps) {
  const { toReader } = useReader();
  // Until the hook has a value, the heart is empty and aria-checked is false, not undefined.
  const { isInterested = false, handleToggleInterest } = useHandleChatbotNovelInterest({ novelId });
  // Hooks must run on every render, so this cannot wait for the novel and gets an empty id until
  // then. The title does not wait for the author: "by." stands without a nickname at first.
  const { data: author } = useUserById({ userId: novel?.userId ?? '' });
  // The tags are left out until this has data, so the counts move down when they appear.
  const { data: chatbot } = useChatbotById({ chatbotId: novel?.chatbotId ?? '' });
  const { comments, page } = novelTexts;
  return (
    <View style={styles.head}>
      <View style={styles.titleLine}>
        <View style={styles.words}>
          {novel && (
            <>
              <ThemedText role="heading" variant="h24" color={tokens['text-grayscale-primary']}>
                {toReader(novel.title)}
              </ThemedText>
              <ThemedText variant="p14" color={tokens['text-grayscale-tertiary']}>
                by. {author?.nickname}
              </ThemedText>
            </>
          )}
        </View>
        <IconButton
          name={isInterested ? 'heart-filled' : 'heart'}
          label={novelTexts.interest.label}
          role="checkbox"
          aria-checked={isInterested}
          variant="naked"
          size={56}
          iconSize={32}
          color={tokens['base-primary-strong']}
          onPress={handleToggleInterest}
        />
      </View>
      {chatbot && (
        <ChatbotTagSection
          chatbot={chatbot}
          textVariant="p12"
          textColor={tokens['text-grayscale-primary']}
        />
      )}
      <View style={[styles.counts, { backgroundColor: tokens['base-grayscale-light'] }]}>
        <Count icon="eye" label={page.views} count={novel?.viewCount} />
        <View style={[styles.separator, { backgroundColor: tokens['base-grayscale-medium'] }]} />
        <Count icon="heart" label={page.interests} count={novel?.interestCount} />
        <View style={[styles.separator, { backgroundColor: tokens['base-grayscale-medium'] }]} />
        <Count icon="comment" label={comments} count={novel?.commentCount} />
      </View>
    </View>
  );
}

/**
 * The count may be undefined, as it is while there is no novel, or null.
 */
type CountProps = { icon: IconName; label: string; count?: number | null };

/**
 * The same formatted text is shown and put into the box's label, so what is read aloud matches
 * what is seen. A count of 12,345 shows as 1.2만, and the label is the given one followed by 1.2만.
 */
function Count({ icon, label, count }: CountProps) {
  // A missing count is written as 0, so the three boxes are there from the start.
  const text = formatNumber(count ?? 0);
  return (
    <LabelledBox label={`${label} ${text}`} style={styles.count}>
      <SvgIcon name={icon} size={20} color={tokens['base-grayscale-icon']} />
      <ThemedText variant="p14" color={tokens['text-grayscale-primary']}>
        {text}
      </ThemedText>
    </LabelledBox>
  );
}

/**
 * The separators have a width but no height: a row stretches its children by default, so they
 * become as tall as the counts. The words take all free width, which keeps the heart at the right
 * edge.
 */
const styles = StyleSheet.create({
  head: { gap: 16, padding: 20 },
  titleLine: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  words: { flex: 1, gap: 6 },
  counts: { flexDirection: 'row', paddingVertical: 12, borderRadius: 16 },
  count: { flex: 1, alignItems: 'center', gap: 4 },
  separator: { width: 1 },
});
