import type {
  ChatbotEpisode,
  ChatbotEpisodeComment,
  ChatbotEpisodeScript,
  ChatbotHiddenEpisodeSession,
  ChatbotNovel,
  EpisodeAddress,
  EpisodeHintId,
  EpisodeOrderDirection,
} from '../novels/records';
import { fails, resolves, retired } from './retired';

type Reader = EpisodeAddress & { userId: string };
type Buyer = EpisodeAddress & { uid: string };

export const legacyNovelApi = retired({
  getNovelById: resolves<(by: { novelId: string }) => Promise<ChatbotNovel | null>>(null),
  getNovelByChatbotId: resolves<(by: { chatbotId: string }) => Promise<ChatbotNovel | null>>(null),
  getNovelsByUserId: resolves<(by: { userId: string }) => Promise<ChatbotNovel[]>>([]),
  getEpisodesByNovelId: fails<
    (of: { novelId: string; orderDirectionStr: EpisodeOrderDirection }) => Promise<ChatbotEpisode[]>
  >,
  getScriptsByEpisodeId: fails<(of: EpisodeAddress) => Promise<ChatbotEpisodeScript[]>>,
  getChatbotEpisode: fails<(by: EpisodeAddress) => Promise<ChatbotEpisode | null>>,
  getIsChatbotEpisodePaidUser: fails<(reader: Reader) => Promise<boolean>>,
  getIsChatbotEpisodeScriptPaidUser: fails<
    (reader: Reader & { scriptId: string }) => Promise<boolean>
  >,
  getIsChatbotEpisodeViewedUser: fails<(reader: Reader) => Promise<boolean>>,
  upsertChatbotEpisodeViewedUser: fails<(reader: Buyer) => Promise<unknown>>,
  purchaseChatbotNovelEpisode: fails<
    (reader: Buyer) => Promise<{ message?: string | null } | null>
  >,
  purchaseChatbotEpisodeScript: fails<
    (script: Buyer & { scriptId: string; selection: 0 }) => Promise<unknown>
  >,
  getChatbotHiddenEpisodeSession: fails<
    (of: EpisodeAddress) => Promise<ChatbotHiddenEpisodeSession | null>
  >,
  purchaseEpisodeHintMulti: fails<
    (hint: EpisodeAddress & { hintId: EpisodeHintId }) => Promise<unknown>
  >,
  purchaseHiddenEpisodeHint: fails,
  getCommentsByEpisodeId: fails<
    (
      page: EpisodeAddress & { startAfter: unknown },
    ) => Promise<{ comments: (ChatbotEpisodeComment | null)[]; last?: unknown }>
  >,
  createComment: fails<(comment: EpisodeAddress & { content: string }) => Promise<unknown>>,
  updateComment: fails<
    (comment: EpisodeAddress & { commentId: string; content: string }) => Promise<unknown>
  >,
  deleteComment: fails<(comment: EpisodeAddress & { commentId: string }) => Promise<unknown>>,
  getAllNovels: fails,
  getPopularUserChatbotNovels: fails,
  getRecentlyApprovedUserChatbotNovels: fails,
});
