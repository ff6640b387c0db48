import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { legacyBestChallengeApi } from '../retired/legacyBestChallengeApi';

/** A character's entry in the contest of the best characters. */
export type BestChallengeChatbot = { id: string; setting?: string };

export const useBestChallengeChatbotByChatbotId = (chatbotId: string) =>
  useQuery<BestChallengeChatbot | null>({
    queryKey: queryKeys.bestChallengeChatbot(chatbotId),
    queryFn: () => legacyBestChallengeApi.findBestChallengeChatbot({ chatbotId }),
    enabled: chatbotId !== '',
  });
