type Episode = { novelId: string; episodeId: string };

export const novelQueryKeys = {
  myChatbotNovelInterests: () => ['myChatbotNovelInterests'],
  chatbotNovelSetting: () => ['chatbotNovelSetting'],
  chatbotNovelsByChatbotId: (id: string) => ['chatbotNovelsByChatbotId', id],
  chatbotNovelById: (id: string) => ['chatbotNovelById', id],
  chatbotNovelInterestsByNovelId: (id: string) => ['chatbotNovelInterestsByNovelId', id],
  chatbotEpisodesByNovelId: (by: { novelId: string; orderDirectionStr: 'asc' | 'desc' }) => [
    'chatbotEpisodesByNovelId',
    by,
  ],
  chatbotEpisodeScriptsByEpisodeId: (by: Episode) => ['chatbotEpisodeScriptsByEpisodeId', by],
  chatbotNovelsByUserId: (by: { userId: string; isPublic?: boolean }) => [
    'chatbotNovelsByUserId',
    by,
  ],
  chatbotEpisode: (by: Episode) => ['chatbotEpisode', by],
  isChatbotEpisodePaidUser: (by: Episode & { uid: string }) => ['isChatbotEpisodePaidUser', by],
  isChatbotEpisodeViewedUser: (by: Episode & { uid: string }) => ['isChatbotEpisodeViewedUser', by],
  isChatbotEpisodeScriptPaidUser: (by: Episode & { scriptId: string; uid: string }) => [
    'isChatbotEpisodeScriptPaidUser',
    by,
  ],
  chatbotHiddenEpisodeSession: (by: Episode) => ['chatbotHiddenEpisodeSession', by],
  chatbotEpisodeComments: ({ novelId, episodeId }: Episode) => [
    'chatbotEpisodeComments',
    novelId,
    episodeId,
  ],
};
