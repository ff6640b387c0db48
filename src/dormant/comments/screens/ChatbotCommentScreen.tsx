/*
 * Switches between the list of comments and the replies to one of them within a single screen. The
 * id of the opened comment is local state, not a route, so both back buttons have to be handled
 * here. The value commentId, derived from that state, steers the header, the blocked list, the
 * layer of replies and the text field together.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChatbotCommentSort } from '@/api/chatbot-comments/records';
import { useTranslations } from '@/i18n/useTranslations';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
import { Touchable } from '@/ui/controls/Touchable';
import { BlockableArea } from '@/ui/dialogs/BlockableArea';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { useHardwareBackButton } from '@/ui/layout/BackButtonStackProvider';
import { screenHeaderRow } from '@/ui/layout/ScreenHeader';
import { TypingArea } from '@/ui/layout/TypingArea';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';
import { UnseenHeading } from '@/ui/text/UnseenHeading';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useChatbotComment } from '../api/queries';
import { ChatbotCommentDetailList } from '../components/ChatbotCommentDetailList';
import { ChatbotCommentField } from '../components/ChatbotCommentField';
import { ChatbotCommentList } from '../components/ChatbotCommentList';

/** The comments on a character, and the replies to one of them. */
export function ChatbotCommentScreen() {
  const { chatbotId } = useScreenParams('ChatbotComment');
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  // Kept here and not in SortChoice, which is unmounted while replies are open, so the chosen
  // order is still there on the way back.
  const [sortBy, setSortBy] = useState<ChatbotCommentSort>('popular');
  const [openedId, setOpenedId] = useState('');
  // A deleted comment has no replies to show.
  const isDeleted = useChatbotComment({ chatbotId, commentId: openedId }).data === null;
  // Use this below rather than openedId. Because it is derived, deleting the opened comment closes
  // its replies without a call to backToBoard. Only null counts as deleted: while the record is
  // loading, data is undefined and the replies stay open.
  const commentId = isDeleted || openedId === '' ? undefined : openedId;

  const backToBoard = () => setOpenedId('');
  // Returning true marks the press as handled, so it closes the replies without leaving the
  // screen. The last argument is false on the list of comments, where a press should leave as
  // usual.
  useHardwareBackButton(() => {
    backToBoard();
    return true;
  }, commentId !== undefined);

  // The key on the list mounts it anew for another order, so it starts from the top instead of
  // keeping the old scroll position. Opening a comment doesn't change that key and leaves the list
  // mounted underneath. The replies need an opaque background, since they lie right on top of it.
  return (
    <AppearanceSafeArea>
      <UnseenHeading>{translations['ui.comments']}</UnseenHeading>
      <View style={styles.header}>
        <BackButton force={commentId !== undefined} onPress={backToBoard} />
        {commentId === undefined && <SortChoice sortBy={sortBy} onChoose={setSortBy} />}
      </View>
      <TypingArea>
        <View style={styles.fill}>
          {/* The replies are above the list of comments, which keeps its scroll position. */}
          <BlockableArea isBlocked={commentId !== undefined}>
            <ChatbotCommentList
              key={sortBy}
              chatbotId={chatbotId}
              sortBy={sortBy}
              onPressComment={({ id }) => setOpenedId(id)}
            />
          </BlockableArea>
          {commentId !== undefined && (
            <View
              style={[
                StyleSheet.absoluteFill,
                { backgroundColor: tokens['base-grayscale-background'] },
              ]}
            >
              <ChatbotCommentDetailList chatbotId={chatbotId} commentId={commentId} />
            </View>
          )}
        </View>
        {/* One text field for both. Its text becomes a comment or a reply, depending on where the
            person sends it. */}
        <ChatbotCommentField chatbotId={chatbotId} commentId={commentId} />
      </TypingArea>
    </AppearanceSafeArea>
  );
}

/**
 * The choices appear in this order. Each value is also the end of a translation key, so a new one
 * needs its own text under app.chatbotCommentModal.sort.
 */
const sorts: readonly ChatbotCommentSort[] = ['popular', 'latest', 'oldest'];

type SortChoiceProps = {
  sortBy: ChatbotCommentSort;
  onChoose: (sortBy: ChatbotCommentSort) => void;
};

/**
 * Holds no choice itself: it marks the one in sortBy and reports presses to its parent. The bar is
 * drawn before each choice but the first, so three choices have two bars.
 */
function SortChoice({ sortBy, onChoose }: SortChoiceProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <ChoiceGroup style={styles.sorts}>
      {sorts.map((sort, index) => (
        <Fragment key={sort}>
          {index > 0 && (
            <View style={[styles.bar, { backgroundColor: tokens['base-grayscale-semiLight'] }]} />
          )}
          <Touchable
            role="radio"
            aria-checked={sort === sortBy}
            reach={10}
            onPress={() => onChoose(sort)}
          >
            <ThemedText
              variant="p14"
              color={tokens[sort === sortBy ? 'text-grayscale-primary' : 'text-grayscale-tertiary']}
            >
              {translations[`app.chatbotCommentModal.sort.${sort}`]}
            </ThemedText>
          </Touchable>
        </Fragment>
      ))}
    </ChoiceGroup>
  );
}

/**
 * The choices may shrink and wrap, so that long translations move to a second line beside the back
 * button.
 */
const styles = StyleSheet.create({
  header: { ...screenHeaderRow, gap: 16 },
  fill: { flex: 1 },
  sorts: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  bar: { width: 1, height: 12 },
});
