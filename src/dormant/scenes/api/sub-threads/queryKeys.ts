/**
 * Builds the cache keys for runs, their messages and situations. The statuses stand last in their
 * key, so an empty array matches all lists of runs.
 */
export const subThreadQueryKeys = {
  chatbotSubThreadsBy: (statuses: readonly string[]) => ['chatbotSubThreads', 'by', statuses],
  chatbotSubThread: ({ subThreadId }: { subThreadId: string }) => ['chatbotSubThread', subThreadId],
  subThreadMessages: ({ subThreadId }: { subThreadId: string }) => [
    'subThreadMessages',
    subThreadId,
  ],
  chatbotSituations: ({ chatbotId }: { chatbotId: string }) => ['chatbotSituations', chatbotId],
  chatbotSituation: ({ situationId }: { situationId: string }) => ['chatbotSituation', situationId],
};
