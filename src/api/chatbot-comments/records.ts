import type { LanguageCode } from '@/i18n/languages';

/** What somebody wrote on the board of a character, or as a reply to such a comment. */
export type ChatbotComment = {
  id: string;
  userId: string;
  content: string;
  /** Korean where it is missing. */
  languageCode?: LanguageCode;
  translated?: Partial<Record<LanguageCode, string>>;
  /** The service has hidden it. */
  hidden?: boolean;
  /** Addresses. */
  photo?: string[] | null;
  createdAt: number | string;
  subCommentCount?: number;
  likedCount?: number;
};

export type ChatbotCommentSort = 'popular' | 'latest' | 'oldest';

export type CommentAddress = { chatbotId: string; commentId: string };
