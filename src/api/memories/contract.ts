import type { Done, Page } from '../client/contract';

export type ChatbotThreadMemory = {
  id: string;
  chatbotThreadId?: string;
  type: string;
  summary: string;
  importance?: number;
  createdAt: number;
  summaryInfo?: { summaryStatus?: string };
};

export type MemoryContract = {
  'GET /chatbot-thread-memories': {
    query: { chatbotThreadId: string; from: number; limitSize: number };
    answer: Page<ChatbotThreadMemory>;
  };
  'GET /chatbot-thread-memories/:id': { answer: ChatbotThreadMemory };
  'PUT /chatbot-thread-memories/:id': { body: { summary: string }; answer: Done };
  'DELETE /chatbot-thread-memories/:id': { answer: Done };
};
