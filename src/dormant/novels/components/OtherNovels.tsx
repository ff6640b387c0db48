/*
 * Shows a heading and a sideways strip of the author's public novels, without the one that is
 * open. A press on a cover pushes ChatbotNovelDetail with that novel's id. The section draws
 * nothing at all while there is nothing to list, so the parent can place it without checking
 * first.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { usePublicChatbotNovelsByUserId } from '@/api/novels/queries';
import type { ChatbotNovel } from '@/api/novels/records';
import { ChatbotNovelThumbnail } from '@/features/novels/components/ChatbotNovelThumbnail';
import { useReader } from '@/features/novels/hooks/useReader';
import { novelTexts } from '@/features/novels/texts';
import { Touchable } from '@/ui/controls/Touchable';
import { usePushScreen } from '@/ui/layout/usePushScreen';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

/** Other novels of the same author. */
export function OtherNovels({ novel: { id, userId } }: { novel: ChatbotNovel }) {
  const pushScreen = usePushScreen();
  const { toReader } = useReader();
  // The empty default covers loading and failure alike: the section stays away and shows no error.
  const { data: novels = [] } = usePublicChatbotNovelsByUserId({ userId });
  // The query asks by author, so its answer can contain the open novel too. An author with just
  // this one leaves an empty list here.
  const others = novels.filter((novel) => novel.id !== id);
  // Drops the heading along with the strip. It has to stay below the hooks, which must run in the
  // same order on every render.
  if (others.length === 0) return null;
  return (
    <View style={styles.section}>
      <ThemedText
        role="heading"
        aria-level={2}
        variant="h18"
        color={Palette.base._0}
        style={styles.heading}
      >
        {novelTexts.page.otherNovels}
      </ThemedText>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {others.map(({ id: novelId, chatbotId, thumbnailImageUrl, title }) => (
          <Touchable
            key={novelId}
            onPress={() => pushScreen('ChatbotNovelDetail', { novelId })}
            style={styles.novel}
          >
            <ChatbotNovelThumbnail
              chatbotId={chatbotId}
              thumbnailImageUrl={thumbnailImageUrl}
              style={styles.cover}
            />
            <ThemedText variant="p14" color={Palette.base._0} numberOfLines={2}>
              {toReader(title)}
            </ThemedText>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding is on the heading and on the strip's content, not on the section. So the covers
 * line up with the heading at first, yet scroll right up to the screen's edges.
 */
const styles = StyleSheet.create({
  section: { gap: 16, paddingVertical: 24 },
  heading: { paddingHorizontal: 20 },
  strip: { gap: 20, paddingHorizontal: 20 },
  novel: { width: 100, gap: 8 },
  cover: { width: 100, height: 150, borderRadius: 8 },
});
