/*
 * Lists the comments on one episode, with a card for the following episode on top and a field for
 * a new comment below. The same address feeds all the queries, and the card finds its episode by
 * number in the novel's list. The comments stay hidden until the novel, the episode and that list
 * have loaded.
 */
import dayjs from 'dayjs';

import { useChatbotEpisode, useChatbotEpisodes, useChatbotNovelById } from '@/api/novels/queries';
import type { ChatbotEpisodeComment } from '@/api/novels/records';
import { CommentRow } from '@/dormant/shared/components/CommentRow';
import { novelTexts } from '@/features/novels/texts';
import { CloseButton } from '@/ui/controls/CloseButton';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { Divider } from '@/ui/layout/Divider';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { TypingArea } from '@/ui/layout/TypingArea';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { RecordList } from '@/ui/lists/RecordList';
import { ThemedText } from '@/ui/text/ThemedText';

import { useChatbotEpisodeComments } from '../api/comments';
import { ChatbotCommentEpisodeItem } from '../components/ChatbotCommentEpisodeItem';
import { EpisodeCommentField } from '../components/EpisodeCommentField';

/**
 * Defined outside the screen, so the list gets the same function on every render.
 */
const renderComment = ({ userId, content, createdAt }: ChatbotEpisodeComment) => (
  <CommentRow userId={userId} pictureSize={40} time={dayjs(createdAt).format('YYYY/M/D HH:mm')}>
    <ThemedText variant="p16">{content}</ThemedText>
  </CommentRow>
);

/** The comments on an episode, and the button for the next episode. */
export function ChatbotNovelEpisodeCommentScreen() {
  const address = useScreenParams('ChatbotNovelEpisodeComment');
  const close = useCloseScreen();
  const comments = useChatbotEpisodeComments(address);
  const novel = useChatbotNovelById(address);
  const episode = useChatbotEpisode(address);
  const episodes = useChatbotEpisodes(address);
  const isLoading = novel.isLoading || episode.isLoading || episodes.isLoading;
  // The prologue has the number 0, so it leads to 1, and episode 3 leads to 4. After the last
  // episode the search below finds nothing and the card gets undefined.
  const nextNumber = (episode.data?.episodeNumber ?? 0) + 1;

  // The override in the list must come after `...comments`, or the loaded items would win. It also
  // clears the error, so a failure of the comments shows only once the card has settled.
  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={novelTexts.comments}
        rightComponent={<CloseButton size={24} onPress={close} />}
      />
      <TypingArea>
        <RecordList
          {...comments}
          // Waits for the card above. It would push the comments down if it came later.
          {...(isLoading && { items: undefined, error: null })}
          header={
            <>
              <ChatbotCommentEpisodeItem
                chatbotNovel={novel.data}
                episode={episodes.data?.find(({ episodeNumber }) => episodeNumber === nextNumber)}
              />
              <Divider />
            </>
          }
          renderItem={renderComment}
          itemHeight={100}
          empty={novelTexts.board.empty}
        />
        <EpisodeCommentField address={address} />
      </TypingArea>
    </AppearanceSafeArea>
  );
}
