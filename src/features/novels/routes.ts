import type { RouteRow } from '@/ui/layout/RouteRow';

export type NovelDetailTab = 'introduction' | 'episodes';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ChatbotNovelEpisode: { novelId: string; episodeId: string };
      ChatbotNovelEpisodeCover: { novelId: string; episodeId: string };
      ChatbotNovelEpisodeEnding: { novelId: string; episodeId: string };
      ChatbotNovelEpisodeComment: { novelId: string; episodeId: string };
      ChatbotNovelDetail: { novelId: string; tab?: NovelDetailTab };
      MyNovels: undefined;
    }
  }
}

export const novelsRoutes = {
  ChatbotNovelEpisode: { screen: 'ChatbotNovelEpisodeScreen' },
  ChatbotNovelEpisodeCover: { screen: 'ChatbotNovelEpisodeCoverScreen' },
  ChatbotNovelEpisodeEnding: { screen: 'ChatbotNovelEpisodeEndingScreen' },
  ChatbotNovelEpisodeComment: {
    screen: 'ChatbotNovelEpisodeCommentScreen',
    presentation: 'modal',
  },
  ChatbotNovelDetail: { screen: 'ChatbotNovelDetailScreen' },
  MyNovels: { screen: 'MyNovelsScreen' },
} satisfies Record<string, RouteRow<typeof import('./index')>>;
