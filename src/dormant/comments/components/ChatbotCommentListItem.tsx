/*
 * Draws one comment or reply as a row with its author, a badge, a menu, the content and a line of
 * facts. The outer component turns an id into a record, and the inner one draws it once there is
 * one. The character's record decides which badge the author gets, and parentId decides whether
 * the row counts as a reply.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ChatbotComment } from '@/api/chatbot-comments/records';
import { useChatbotById } from '@/api/chatbots/queries';
import { serviceTime } from '@/api/client/serviceTime';
import { useAuthUserId } from '@/api/session/authState';
import { useUserById } from '@/api/users/queries';
import { CommentRow } from '@/dormant/shared/components/CommentRow';
import { ageOf } from '@/i18n/ageOf';
import { useTranslations } from '@/i18n/useTranslations';
import { Chip } from '@/ui/controls/Chip';
import { IconButton } from '@/ui/controls/IconButton';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useChatbotComment } from '../api/queries';
import { useCommentMenu } from '../hooks/useCommentMenu';
import { ChatbotCommentLikeButton } from './ChatbotCommentLikeButton';
import { ChatbotIntimacyLevelBadge } from './ChatbotIntimacyLevelBadge';
import { CommentContent } from './CommentContent';

type ChatbotCommentListItemProps = {
  chatbotId: string;
  commentId: string;
  /** For a reply, the id of the comment that it belongs to. */
  parentId?: string;
  /**
   * Only draws the pin. The menu finds out for itself, from the character's record, whether the
   * comment is pinned.
   */
  isPinned?: boolean;
  /** A short form, in which people can only press the author and the menu. */
  isPreview?: boolean;
  /**
   * Gets the whole record, not just the id. Without it, or in a preview, the row is given no press
   * handler.
   */
  onPressComment?: (comment: ChatbotComment) => void;
  style?: StyleProp<ViewStyle>;
};

/** A comment on a character, or a reply to one. */
export function ChatbotCommentListItem({ commentId, ...row }: ChatbotCommentListItemProps) {
  const { data: comment } = useChatbotComment({ chatbotId: row.chatbotId, commentId });
  // Draws nothing while there is no record. The split into two components lets the inner one call
  // its hooks with a real comment on every render, which an early return above those hooks would
  // not allow.
  return comment && <Comment {...row} comment={comment} />;
}

/**
 * The loaded record takes the place of the id, so the two can't disagree.
 */
type CommentProps = Omit<ChatbotCommentListItemProps, 'commentId'> & { comment: ChatbotComment };

function Comment({
  chatbotId,
  comment,
  parentId,
  isPinned = false,
  isPreview = false,
  onPressComment,
  style,
}: CommentProps) {
  // A hidden comment keeps its row, author and badge, but a notice replaces its text, photos, time
  // and likes. Its menu remains for its own author alone, so the character's creator can't open it
  // there.
  const { userId, hidden: isHidden } = comment;
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const isOwn = useAuthUserId() === userId;
  // Until the character has loaded, its uid is undefined and matches nobody, so even its creator
  // gets the intimacy badge branch at first and the crown afterwards.
  const { data: chatbot } = useChatbotById({ chatbotId });
  // Needed here just for the nickname in the menu's label, which tells the menus of different rows
  // apart for screen readers.
  const { data: author } = useUserById({ userId });
  // With a parentId the menu offers no pin and passes the parent on when it deletes. The same
  // value leaves out the reply count below, since that is drawn for top-level comments.
  const openMenu = useCommentMenu({ chatbotId, comment, parentId });

  return (
    <CommentRow
      userId={userId}
      pictureSize={28}
      badge={
        chatbot?.uid === userId ? (
          <CreatorBadge />
        ) : (
          <ChatbotIntimacyLevelBadge chatbotId={chatbotId} userId={userId} />
        )
      }
      onPressAuthor={() => navigation.navigate('UserProfile', { userId })}
      end={
        <View style={styles.end}>
          {isPinned && (
            <SvgIcon
              name="pin"
              label={translations['ui.pinned']}
              size={16}
              color={tokens['base-primary-strong']}
            />
          )}
          {(!isHidden || isOwn) && (
            <IconButton
              name="dots-vertical"
              label={`${translations['ui.menu']}: ${author?.nickname ?? ''}`}
              variant="naked"
              size={20}
              onPress={openMenu}
            />
          )}
        </View>
      }
      onPress={onPressComment && !isPreview ? () => onPressComment(comment) : undefined}
      style={style}
    >
      {isHidden ? (
        <ThemedText variant="p14" color={tokens['text-grayscale-tertiary']}>
          {translations['app.ChatbotCommentListItem.hiddenMessage']}
        </ThemedText>
      ) : (
        <>
          <CommentContent chatbotId={chatbotId} comment={comment} isPreview={isPreview} />
          <View style={styles.facts}>
            <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']} style={styles.time}>
              {ageOf(comment.createdAt, translations, 'YYYY.MM.DD   HH:mm', serviceTime())}
            </ThemedText>
            {parentId === undefined && (
              <View style={styles.replies}>
                <SvgIcon name="comment" size={16} color={tokens['base-grayscale-semiStrong']} />
                <ThemedText variant="p12" color={tokens['text-grayscale-secondary']}>
                  {comment.subCommentCount ?? 0}
                </ThemedText>
              </View>
            )}
            <ChatbotCommentLikeButton
              chatbotId={chatbotId}
              commentId={comment.id}
              disabled={isPreview}
            />
          </View>
        </>
      )}
    </CommentRow>
  );
}

/**
 * Takes the place of the intimacy badge when the author of the comment is the creator of the
 * character.
 */
function CreatorBadge() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <Chip
      status="border"
      label={translations['app.ChatbotCommentListItem.CreatorBadge']}
      leftComponent={<SvgIcon name="crown" size={12} color={tokens['text-pink-primary']} />}
      style={styles.badge}
    />
  );
}

/**
 * The time has flex 1 and takes the free width, which pushes the reply count and the like button
 * to the right end of the line.
 */
const styles = StyleSheet.create({
  badge: { flexDirection: 'row', gap: 2 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  time: { flex: 1 },
  replies: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
