import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import type { LanguageCode } from '../client/contract';
import { legacyBestChallengeApi } from '../retired/legacyBestChallengeApi';
import { legacyChatbotApi } from '../retired/legacyChatbotApi';

/** A character's entry in the contest of the best characters. */
export type BestChallengeChatbot = { id: string; setting?: string };

export const useBestChallengeChatbotByChatbotId = (chatbotId: string) =>
  useQuery<BestChallengeChatbot | null>({
    queryKey: queryKeys.bestChallengeChatbot(chatbotId),
    queryFn: () => legacyBestChallengeApi.findBestChallengeChatbot({ chatbotId }),
    enabled: chatbotId !== '',
  });

/** A hashtag of the contest, with its name in each language that has one. */
export type FilterableHashtag = { id: string; order?: number } & Partial<
  Record<LanguageCode, string>
>;

export const useChatbotFilterableHashtagsByLanguage = (languageCode: LanguageCode) =>
  useQuery<FilterableHashtag[]>({
    queryKey: queryKeys.chatbotFilterableHashtagsByLanguage(languageCode),
    queryFn: () => legacyChatbotApi.getFilterableHashtagsByLanguage({ languageCode }),
  });
