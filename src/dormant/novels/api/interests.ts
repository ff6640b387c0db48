import { useMutation, useQuery } from '@tanstack/react-query';

import { novelQueryKeys } from '@/api/novels/queryKeys';
import { legacyNovelInterestApi } from '@/api/retired/legacyNovelInterestApi';

/** A novel that somebody has saved. */
type ChatbotNovelInterest = { novelId: string };

/** The novels that the signed-in person has saved. */
export const useMyChatbotNovelInterests = () =>
  useQuery({
    queryKey: novelQueryKeys.myChatbotNovelInterests(),
    queryFn: () => legacyNovelInterestApi.getMyChatbotNovelInterests(),
  });

const useInterestMutation = (change: (interest: ChatbotNovelInterest) => Promise<unknown>) =>
  useMutation({
    mutationFn: change,
    onSettled(_answer, error, { novelId }, _started, { client }) {
      const isFresh = Promise.all([
        client.invalidateQueries({ queryKey: novelQueryKeys.myChatbotNovelInterests() }),
        client.invalidateQueries({
          queryKey: novelQueryKeys.chatbotNovelInterestsByNovelId(novelId),
        }),
      ]);
      // The mutation waits for the new list, since the list decides what the next press does. After
      // a failure it doesn't wait.
      return error ? undefined : isFresh;
    },
  });

export const useCreateChatbotNovelInterestMutation = () =>
  useInterestMutation(legacyNovelInterestApi.createChatbotNovelInterest);

export const useDeleteChatbotNovelInterestMutation = () =>
  useInterestMutation(legacyNovelInterestApi.deleteChatbotNovelInterest);
