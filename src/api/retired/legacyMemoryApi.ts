import { fails, retired } from './retired';

export const legacyMemoryApi = retired({
  getChatbotThreadMemoriesBySummaryId: fails,
  getImportantMemoriesByThreadId: fails,
  canSaveAsImportantMemory: fails,
  summarizeMemories: fails,
  revertMemories: fails,
});
