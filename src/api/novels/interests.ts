import { useMutation, useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { legacyNovelInterestApi } from '../retired/legacyNovelInterestApi';

/** A novel that somebody keeps. */
type ChatbotNovelInterest = { novelId: string };

/** The novels that the signed-in person keeps. */
export const useMyChatbotNovelInterests = () =>
  useQuery({
    queryKey: queryKeys.myChatbotNovelInterests(),
    queryFn: () => legacyNovelInterestApi.getMyChatbotNovelInterests(),
  });

const useInterestMutation = (change: (interest: ChatbotNovelInterest) => Promise<unknown>) =>
  useMutation({
    meta: { failure: 'error' },
    mutationFn: change,
    onSettled(_answer, error, { novelId }, _started, { client }) {
      const isFresh = Promise.all([
        client.invalidateQueries({ queryKey: queryKeys.myChatbotNovelInterests() }),
        client.invalidateQueries({ queryKey: queryKeys.chatbotNovelInterestsByNovelId(novelId) }),
      ]);
      // Ends with the new list, which says whether the next press adds or removes. A failure is
      // told at once.
      return error ? undefined : isFresh;
    },
  });

export const useCreateChatbotNovelInterestMutation = () =>
  useInterestMutation(legacyNovelInterestApi.createChatbotNovelInterest);

export const useDeleteChatbotNovelInterestMutation = () =>
  useInterestMutation(legacyNovelInterestApi.deleteChatbotNovelInterest);
