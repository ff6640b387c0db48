/**
 * Cache keys that keep single notes apart from the lists, so invalidating a note leaves the lists
 * alone.
 */
export const briefMemoryQueryKeys = {
  briefMemoryById: (id: string) => ['briefMemory', id],
  briefMemoriesByThreadId: (threadId: string) => ['briefMemories', threadId],
};
