import type { Done, LanguageCode, Page } from '../client/contract';
import type { ThreadType } from '../threads/contract';

export type ChatbotMessageType = 'assistant' | 'user' | 'system' | 'environment' | 'scene';
export type ChatbotMessageStatus = 'PROCESSING' | 'COMPLETED' | 'ABORTED' | 'SELECTION-PENDING';
export type ReserveMessageStatus = 'PENDING' | 'SUCCESS';
export type ChatbotMessageEvent = 'INSERT' | 'MODIFY' | 'REMOVE';

export type ChatbotMessage = {
  id: string;
  chatbotThreadId: string;
  chatbotId?: string;
  type: ChatbotMessageType;
  status?: ChatbotMessageStatus;
  reserveMessageStatus?: ReserveMessageStatus;
  message?: string;
  title?: string;
  imageUrl?: string;
  photoUrls?: string[];
  createdAt: number;
  modelType?: string;
  languageCode?: LanguageCode;
  multiProfileId?: string;
  userChatbotId?: string | null;
  sceneId?: string;
  intimacyLevel?: number;
  threadType?: ThreadType;
  innerThoughts?: string;
  isInnerThoughtsPaid?: boolean;
  bookmarkedAt?: number | null;
  likedBy?: string[];
  errorReason?: string;
  deletedAt?: number;
  originalMessage?: string;
  snapshot?: unknown;
  modified?: boolean;
  modifiedReason?: string;
  modifiedType?: string;
};

export type NewChatbotMessage = {
  id?: string;
  message: string;
  chatbotId: string;
  chatbotThreadId: string;
  userChatbotId: string | null;
  modelType: string;
  photoUrls: string[];
  languageCode: LanguageCode;
  threadType: ThreadType;
  sceneId?: string;
  multiProfileId?: string;
  intimacyLevel: number;
  type: 'user' | 'environment';
};

export type ChatbotMessageUpdate = Partial<
  Pick<
    ChatbotMessage,
    | 'status'
    | 'message'
    | 'title'
    | 'bookmarkedAt'
    | 'likedBy'
    | 'innerThoughts'
    | 'modified'
    | 'modifiedReason'
    | 'modifiedType'
  >
>;

export type MessageOrder = 'asc' | 'desc';

export type MessageContract = {
  'POST /chatbot-messages': { body: NewChatbotMessage; answer: { message: ChatbotMessage } };
  'GET /chatbot-messages/:id': { query: { threadId: string }; answer: ChatbotMessage };
  'GET /chatbot-messages': {
    query: {
      threadId: string;
      from: number;
      limitSize: number;
      orderBy: MessageOrder;
      types?: ChatbotMessageType[];
      hasInnerThoughts?: true;
      bookmarkedAt?: true;
    };
    answer: Page<ChatbotMessage>;
  };
  'PUT /chatbot-messages/:id': {
    body: ChatbotMessageUpdate & { threadId: string };
    answer: Done;
  };
  'DELETE /chatbot-messages/:id': { query: { threadId: string }; answer: Done };
  'DELETE /chatbot-messages': { query: { messageIds: readonly string[] }; answer: Done };
};
