import type { Done, LanguageCode } from '../client/contract';

export type ThreadType = 'STORY' | 'LITE' | 'PREMIUM';

/** The chat mode that was chosen for a thread. It is always saved as a whole. */
export type ThreadSettings = { modeId?: string; typeId?: string; isNSFWEnabled?: boolean };

export type ChatbotThread = {
  id: string;
  userId: string;
  chatbotId: string;
  /** A picture for this thread alone. Without it, people see the newest one of the character. */
  chatbotImageUrl?: string;
  title?: string;
  type?: ThreadType;
  multiProfileId?: string;
  userChatbotId?: string;
  situationDescription?: string;
  threadSettings?: ThreadSettings;
  isToppingEnabled?: boolean;
  intimacyLevel?: number;
  intimacyScore?: number;
  maxIntimacyScore?: number;
  fixedIntimacyLevel?: number | null;
  lastMessage?: { id: string; text: string; createdAt: number };
  messageCount?: number;
  lastReadAt?: number;
  sessionStartedAt?: number;
  sessionEndedAt?: number;
  pinnedAt?: number | null;
  isHideThread?: boolean;
  languageCode?: LanguageCode;
  ignoredEventIds?: string[];
  showChatbotBadge?: boolean;
  userMessageAgent?: { enrichedUserMessage?: string };
};

export type ThreadUpdate = Partial<
  Pick<
    ChatbotThread,
    | 'lastReadAt'
    | 'languageCode'
    | 'sessionStartedAt'
    | 'sessionEndedAt'
    | 'isHideThread'
    | 'pinnedAt'
    | 'fixedIntimacyLevel'
    | 'title'
    | 'threadSettings'
    | 'isToppingEnabled'
    | 'showChatbotBadge'
    | 'situationDescription'
    | 'ignoredEventIds'
  >
>;

export type ThreadContract = {
  /** The answer is only the id of the new thread. */
  'POST /chatbot-threads': {
    body: {
      chatbotId: string;
      title?: string;
      situationDescription?: string;
      multiProfileId?: string;
    };
    answer: string;
  };
  'GET /chatbot-threads/:id': { answer: ChatbotThread };
  'GET /chatbot-threads': {
    query: { limit?: number; from?: number };
    answer: { items: ChatbotThread[] };
  };
  'PUT /chatbot-threads/:id': { body: ThreadUpdate; answer: Done };
  /** Begins the chat again in a new thread, which has another id. The old thread is deleted. */
  'POST /chatbot-threads/:id/reset': {
    body: Record<string, never>;
    answer: { chatbotThread: ChatbotThread };
  };
  'DELETE /chatbot-threads/:id': { answer: Done };
  'DELETE /chatbot-threads': { query: { chatbotThreadIds: string[] }; answer: Done };
};
