import { doneIfMissing } from '../client/ApiError';
import { httpClient, type RequestOptions } from '../client/HttpClient';
import type { BodyOf } from '../contract';

type MemoryPage = { chatbotThreadId: string; from?: number; limitSize: number };

export async function getChatbotThreadMemoriesByThreadId({
  chatbotThreadId,
  from = 0,
  limitSize,
}: MemoryPage) {
  const { items } = await httpClient.get({
    path: '/chatbot-thread-memories',
    query: { chatbotThreadId, from, limitSize },
  });
  return items;
}

export const getChatbotThreadMemoryById = ({ memoryId: id }: { memoryId: string }) =>
  httpClient.get({ path: '/chatbot-thread-memories/:id', params: { id } });

export type MemoryUpdate = {
  memoryId: string;
  data: BodyOf<'PUT /chatbot-thread-memories/:id'>;
};

export const updateChatbotThreadMemory = (
  { memoryId: id, data: body }: MemoryUpdate,
  options?: RequestOptions,
) => httpClient.put({ path: '/chatbot-thread-memories/:id', params: { id }, body, options });

export const deleteChatbotThreadMemory = ({ memoryId: id }: { memoryId: string }) =>
  httpClient.delete({ path: '/chatbot-thread-memories/:id', params: { id } }).catch(doneIfMissing);
