import type { ChatbotMessage } from '../messages/contract';
import { fails, retired } from './retired';

type Address = { threadId: string; messageId: string };

export const legacyMessageApi = retired({
  retryChatMessage: fails<
    (message: { chatbotThreadId: string; messageId: string }) => Promise<unknown>
  >,
  getMessageRefByMessageId: fails<(message: Address) => Promise<unknown>>,
  getNextChatbotMessages: fails<
    (page: {
      threadId: string;
      startAfter: unknown;
      limitSize: number;
    }) => Promise<{ messages: ChatbotMessage[]; last?: unknown }>
  >,
  getChatbotMessagesFromTo: fails<
    (period: { threadId: string; from?: number; to?: number }) => Promise<ChatbotMessage[]>
  >,
  searchMessage: fails<
    (search: {
      chatbotThreadId: string;
      query: string;
      pageNo?: number;
      userId: string;
    }) => Promise<{ chatbotMessages: ChatbotMessage[] }>
  >,
  searchChatbot: fails,
});
