/*
 * Draws a thumb with the number of likes beside it, and likes or unlikes the comment on a press.
 * One address, made of the props without disabled, goes to both queries and to whichever mutation
 * runs, so the button keeps no state of its own. The icon, its colour and the checked state follow
 * the liked query, while the number comes from the comment record.
 */
import { StyleSheet } from 'react-native';

import type { CommentAddress } from '@/api/chatbot-comments/records';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';

import { useChatbotCommentLikeMutation, useChatbotCommentUnlikeMutation } from '../api/mutations';
import { useChatbotComment, useIsChatbotCommentLikedUser } from '../api/queries';

type ChatbotCommentLikeButtonProps = CommentAddress & { disabled?: boolean };

export function ChatbotCommentLikeButton({ disabled, ...address }: ChatbotCommentLikeButtonProps) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const { data: comment } = useChatbotComment(address);
  // Until this query has an answer the comment counts as not liked, so a press in that time sends
  // a like.
  const { data: isLiked = false } = useIsChatbotCommentLikedUser(address);
  const { mutateAsync: like } = useChatbotCommentLikeMutation();
  const { mutateAsync: unlike } = useChatbotCommentUnlikeMutation();
  return (
    <Touchable
      role="checkbox"
      aria-label={translations['ui.like']}
      aria-checked={isLiked}
      disabled={disabled}
      reach={10}
      onPress={() => (isLiked ? unlike(address) : like(address))}
      style={styles.button}
    >
      <SvgIcon
        name={isLiked ? 'thumbs-up-fill' : 'thumbs-up'}
        size={16}
        color={tokens[isLiked ? 'base-grayscale-icon' : 'base-grayscale-semiStrong']}
      />
      <ThemedText variant="p12" color={tokens['text-grayscale-secondary']}>
        {comment?.likedCount ?? 0}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
