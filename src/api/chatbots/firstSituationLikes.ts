import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { AnalyticsService } from '@/platform/AnalyticsService';

import { useCursorPages } from '../cache/useCursorPages';
import { legacyUserApi } from '../retired/legacyUserApi';
import { isRevived } from '../retired/retired';
import { chatbotQueryKeys } from './queryKeys';

const ONE_MINUTE = 60_000;

type Character = { chatbotId: string };

export const useIsUserLikedFirstSituation = ({ chatbotId }: Character) =>
  useQuery({
    queryKey: chatbotQueryKeys.isLikedFirstSituation({ chatbotId }),
    queryFn: () => legacyUserApi.getIsUserLikedFirstSituation({ chatbotId }),
    staleTime: ONE_MINUTE,
  });

/** The characters whose first scenes the person likes, by their ids. */
export function useUserLikedFirstSituations() {
  const client = useQueryClient();
  return useCursorPages({
    queryKey: chatbotQueryKeys.userLikedSituations(),
    async fetchPage(startAfter) {
      const page = await legacyUserApi.getUserLikedFirstSituations({ startAfter });
      // Since it was shut down, the service answers with an empty list in place of a page.
      const { userLikedFirstSituations: liked = [], last } = Array.isArray(page) ? {} : page;
      // The rows need not ask what the list has just said.
      for (const { chatbotId } of liked) {
        client.setQueryData(chatbotQueryKeys.isLikedFirstSituation({ chatbotId }), true);
      }
      return { items: liked.map(({ chatbotId }) => ({ id: chatbotId })), last };
    },
  });
}

/** Its operation is retired: a heart for it would never do anything. */
export const canLikeFirstSituation = () => isRevived('addUserLikedFirstSituation');

function useLikeMutation(
  { chatbotId }: Character,
  change: (character: Character) => Promise<unknown>,
) {
  return useMutation({
    mutationFn: () => change({ chatbotId }),
    onSuccess: (_answer, _variables, _result, { client }) =>
      client.invalidateQueries({ queryKey: chatbotQueryKeys.isLikedFirstSituation({ chatbotId }) }),
  });
}

export const useUserLikeFirstSituationMutation = (character: Character) =>
  useLikeMutation(character, legacyUserApi.addUserLikedFirstSituation);

export const useUserUnlikeFirstSituationMutation = (character: Character) =>
  useLikeMutation(character, legacyUserApi.removeUserLikedFirstSituation);

/** The heart of a character's first scene. */
export function useUserLikedFirstSituationActions({ chatbotId }: Character) {
  const { data, isLoading } = useIsUserLikedFirstSituation({ chatbotId });
  const like = useUserLikeFirstSituationMutation({ chatbotId });
  const unlike = useUserUnlikeFirstSituationMutation({ chatbotId });
  /** Null while it loads; missing when nobody can say. */
  const isLiked = isLoading ? null : data;

  const handleLikeFirstSituation = () => like.mutateAsync();
  const handleUnlikeFirstSituation = () => unlike.mutateAsync();

  async function handlePressButton() {
    if (typeof isLiked !== 'boolean') return;
    AnalyticsService.track('ClickRecommendation', { type: isLiked ? 'unlike' : 'like', chatbotId });
    await (isLiked ? handleUnlikeFirstSituation() : handleLikeFirstSituation());
  }

  return {
    isLiked,
    isLoading,
    handleLikeFirstSituation,
    handleUnlikeFirstSituation,
    handlePressButton,
  };
}
