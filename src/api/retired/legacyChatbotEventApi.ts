import type { ChatbotEvent } from '../chatbot-events/ChatbotEvent';
import { fails, resolves, retired } from './retired';

type Character = { chatbotId: string };
type Address = Character & { chatbotEventId: string };
type Fields = Partial<Omit<ChatbotEvent, 'id' | 'createdAt' | 'order'>>;

export const legacyChatbotEventApi = retired({
  getPublicChatbotEventsByChatbotId: resolves<(of: Character) => Promise<ChatbotEvent[]>>([]),
  getMyChatbotEvents: fails<(of: Character & { uid: string }) => Promise<ChatbotEvent[]>>,
  getChatbotEventById: fails<(by: { chatbotEventId: string }) => Promise<ChatbotEvent>>,
  createChatbotEvent: fails<(event: { data: Fields & Character }) => Promise<string>>,
  updateChatbotEvent: fails<(change: Address & { data: Fields }) => Promise<unknown>>,
  deleteChatbotEvent: fails<(event: Address) => Promise<unknown>>,
  updateChatbotEventOrders: fails<
    (order: { orderedEvents: Pick<ChatbotEvent, 'id' | 'order'>[] }) => Promise<unknown>
  >,
});
