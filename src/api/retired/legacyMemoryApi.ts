import type { ChatbotThreadMemory } from '../memories/contract';
import { fails, retired } from './retired';

export const legacyMemoryApi = retired({
  getChatbotThreadMemoriesBySummaryId: fails<
    (of: { chatbotThreadId: string; summaryId: string }) => Promise<ChatbotThreadMemory[]>
  >,
  getImportantMemoriesByThreadId: fails,
  canSaveAsImportantMemory: fails,
  summarizeMemories: fails,
  revertMemories: fails,
});
