/*
 * Reads and changes the comments of one episode. The list is loaded in pages under a key made from
 * the episode's address, and each mutation invalidates that key after a success, which overrides
 * the long stale time. Creating a comment also raises the count in the cached episode, so the
 * number changes without another request.
 */
import { useMutation } from '@tanstack/react-query';

import { useCursorPages } from '@/api/cache/useCursorPages';
import { novelQueryKeys } from '@/api/novels/queryKeys';
import type { ChatbotEpisode, EpisodeAddress } from '@/api/novels/records';
import { legacyNovelApi } from '@/api/retired/legacyNovelApi';

/** New comments of other people are only loaded when the reader asks for them. */
export const useChatbotEpisodeComments = (address: EpisodeAddress) =>
  useCursorPages({
    queryKey: novelQueryKeys.chatbotEpisodeComments(address),
    staleTime: 600_000,
    refetchOnWindowFocus: false,
    keepsPrevious: true,
    async fetchPage(startAfter) {
      const page = await legacyNovelApi.getCommentsByEpisodeId({
        ...address,
        startAfter,
      });
      // Entries that are null are dropped, so a page can have fewer items than the answer. The
      // cursor is taken from the answer itself, so dropping entries doesn't change where the next
      // page starts.
      return { items: page.comments.filter((comment) => comment !== null), last: page.last };
    },
  });

export const useCreateChatbotEpisodeCommentMutation = (address: EpisodeAddress) =>
  useMutation({
    meta: { blocksScreen: true },
    mutationFn: ({ content }: { content: string }) =>
      legacyNovelApi.createComment({ ...address, content }),
    onSuccess(_answer, _comment, _started, { client }) {
      // An episode that is not in the cache, or is null, stays as it is. A missing count is taken
      // as 0 and becomes 1.
      client.setQueryData<ChatbotEpisode | null>(
        novelQueryKeys.chatbotEpisode(address),
        (episode) => episode && { ...episode, commentCount: (episode.commentCount ?? 0) + 1 },
      );
      void client.invalidateQueries({ queryKey: novelQueryKeys.chatbotEpisodeComments(address) });
    },
  });

/**
 * The commentId is split off, because the key of the list is made from the address alone.
 */
export const useUpdateChatbotEpisodeCommentMutation = ({
  commentId,
  ...address
}: EpisodeAddress & { commentId: string }) =>
  useMutation({
    mutationFn: ({ content }: { content: string }) =>
      legacyNovelApi.updateComment({ ...address, commentId, content }),
    onSuccess: (_answer, _comment, _started, { client }) =>
      void client.invalidateQueries({ queryKey: novelQueryKeys.chatbotEpisodeComments(address) }),
  });

/**
 * Here the commentId comes with the call, so one hook can serve a whole list. The update hook is
 * bound to one comment.
 */
export const useDeleteChatbotEpisodeCommentMutation = (address: EpisodeAddress) =>
  useMutation({
    meta: { failure: 'ui.delete_failed' },
    mutationFn: ({ commentId }: { commentId: string }) =>
      legacyNovelApi.deleteComment({ ...address, commentId }),
    onSuccess: (_answer, _comment, _started, { client }) =>
      void client.invalidateQueries({ queryKey: novelQueryKeys.chatbotEpisodeComments(address) }),
  });
