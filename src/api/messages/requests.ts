import { httpClient } from '../client/HttpClient';
import type { ChatbotMessageUpdate } from './contract';

export type MessageAddress = { threadId: string; messageId: string };

export const updateChatbotMessage = ({
  messageId: id,
  ...body
}: MessageAddress & ChatbotMessageUpdate) =>
  httpClient.put({ path: '/chatbot-messages/:id', params: { id }, body });

export const deleteChatbotMessage = ({ messageId: id, threadId }: MessageAddress) =>
  httpClient.delete({ path: '/chatbot-messages/:id', params: { id }, query: { threadId } });

export const deleteMultipleChatbotMessages = ({ messageIds }: { messageIds: string[] }) =>
  httpClient.delete({ path: '/chatbot-messages', query: { messageIds } });
