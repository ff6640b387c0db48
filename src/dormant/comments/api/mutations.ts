/*
 * Sends changes to comments to the service and keeps the query cache in step with them. Creating,
 * deleting and reporting go through mutationHook, each with a function that names the cache keys
 * it affects: a reply touches its parent's conversation, a top-level comment touches the board.
 * Likes are written to the cache at once by showLike, which hands back a function that reverts
 * them. Translations are merged into the cached comment when they arrive.
 */
import { type QueryClient, useMutation } from '@tanstack/react-query';

import { mutationHook } from '@/api/cache/mutationHook';
import { patchRecord } from '@/api/cache/patchRecord';
import type { ChatbotComment, CommentAddress } from '@/api/chatbot-comments/records';
import { legacyChatbotCommentApi } from '@/api/retired/legacyChatbotCommentApi';
import { legacyUserApi } from '@/api/retired/legacyUserApi';
import { getAuthUserId } from '@/api/session/authState';
import { useOptimisticMutation } from '@/dormant/shared/api/cache/useOptimisticMutation';
import type { LanguageCode } from '@/i18n/languages';

import { chatbotCommentQueryKeys as keys } from './queryKeys';

/** The lists of the board in every order, and the short preview that other screens show. */
const boardKeys = (chatbotId: string) => [
  keys.chatbotComments({ chatbotId }),
  keys.chatbotCommentsPreview({ chatbotId }),
];

/** The keys of a comment and of the list of its replies. */
const conversationKeys = (address: CommentAddress) => [
  keys.chatbotComment(address),
  keys.chatbotSubComments(address),
];

type NewComment = {
  chatbotId: string;
  /** For a reply: the id of the comment that it answers. */
  commentId?: string;
  content: string;
  languageCode: LanguageCode;
  /** The path of a picture on this device. */
  picture?: string;
};

/**
 * With a commentId the new comment is a reply, so the parent and its list of replies are affected.
 * Without one, the lists and the preview of the board are.
 */
export const useChatbotCommentCreateMutation = mutationHook(
  async ({ picture, ...comment }: NewComment): Promise<unknown> => {
    // The picture is uploaded first because the comment refers to the result of the upload. If the
    // upload fails, no comment is created. Without a picture the list is empty.
    const photo: string[] = picture ? [await legacyUserApi.uploadImage(picture)] : [];
    return legacyChatbotCommentApi.createChatbotComment({
      ...comment,
      photo,
      userId: getAuthUserId(),
    });
  },
  ({ chatbotId, commentId }) =>
    commentId ? conversationKeys({ chatbotId, commentId }) : boardKeys(chatbotId),
  { blocksScreen: true },
);

type Deletion = CommentAddress & {
  /** For a reply: the id of the comment that it answers. */
  parentId?: string;
};

/**
 * The parentId is not sent: it only selects which lists are affected. Deleting reply 'b' under 'a'
 * names the key of 'b', the key of 'a' and the replies of 'a', and leaves the board alone.
 */
export const useChatbotCommentDeleteMutation = mutationHook(
  ({ chatbotId, commentId }: Deletion) =>
    legacyChatbotCommentApi.deleteChatbotComment({ chatbotId, commentId }),
  ({ chatbotId, commentId, parentId }) => [
    keys.chatbotComment({ chatbotId, commentId }),
    ...(parentId ? conversationKeys({ chatbotId, commentId: parentId }) : boardKeys(chatbotId)),
  ],
  {
    failure: 'ui.delete_failed',
    success: 'app.ChatbotCommentListItem.handlePressDelete.alert.deleteComplete',
  },
);

export const useChatbotCommentReportCreateMutation = mutationHook(
  (report: CommentAddress & { reason: string }) =>
    legacyChatbotCommentApi.createChatbotCommentReport({ ...report, reporterId: getAuthUserId() }),
  ({ chatbotId, commentId }) => [keys.chatbotComment({ chatbotId, commentId })],
  { success: 'app.chatbotCommentSection.reportModal.toast.successful' },
);

/**
 * Changes the count and the heart together, before the service answers. A count of 4 becomes 5 on
 * a like and 3 on an unlike, and an unlike at 0 stays at 0. A comment that is null or not in the
 * cache counts as 0.
 */
function showLike(client: QueryClient, address: CommentAddress, isLiked: boolean) {
  const commentKey = keys.chatbotComment(address);
  const { likedCount = 0 } = client.getQueryData<ChatbotComment | null>(commentKey) ?? {};
  const undoCount = patchRecord<ChatbotComment>(client, commentKey, address.commentId, {
    likedCount: Math.max(0, likedCount + (isLiked ? 1 : -1)),
  });
  const likeKey = keys.chatbotCommentLikedUser(address);
  client.setQueryData(likeKey, isLiked);
  return () => {
    undoCount();
    client.setQueryData(likeKey, !isLiked);
  };
}

/**
 * Liking and unliking differ only in the direction and the call. Both must match: isLiked says
 * what the cache shows, and send makes it true at the service.
 */
const useLikeMutation = (
  isLiked: boolean,
  send: typeof legacyChatbotCommentApi.likeChatbotComment,
) =>
  useOptimisticMutation({
    mutationFn: (address: CommentAddress) => send({ ...address, userId: getAuthUserId() }),
    queryKeys: (address) => [keys.chatbotComment(address), keys.chatbotCommentLikedUser(address)],
    change: (client, address) => showLike(client, address, isLiked),
    // Only the heart is listed as stale. The comment with its count is not, so the count that
    // showLike wrote is not fetched again for this reason.
    staleKeys: (address) => [keys.chatbotCommentLikedUser(address)],
  });

export const useChatbotCommentLikeMutation = () =>
  useLikeMutation(true, legacyChatbotCommentApi.likeChatbotComment);

export const useChatbotCommentUnlikeMutation = () =>
  useLikeMutation(false, legacyChatbotCommentApi.unlikeChatbotComment);

export const useTranslateCommentMutation = () =>
  useMutation({
    mutationFn: (order: CommentAddress & { targetLanguageCode: LanguageCode }) =>
      legacyChatbotCommentApi.translateChatbotComment(order),
    // Taking targetLanguageCode out leaves just the address, which the key needs: with an extra
    // field it would be a different key and the cached comment would not be found. A comment that
    // is null or absent is returned as it is. Translations into other languages are kept.
    onSuccess(text, { targetLanguageCode, ...address }, _started, { client }) {
      const queryKey = keys.chatbotComment(address);
      client.setQueryData<ChatbotComment | null>(
        queryKey,
        (comment) =>
          comment && {
            ...comment,
            translated: { ...comment.translated, [targetLanguageCode]: text },
          },
      );
      // The text is already in the cache by now, so it shows without waiting for this fetch. The
      // void means that the mutation does not wait for it either.
      void client.invalidateQueries({ queryKey });
    },
  });
