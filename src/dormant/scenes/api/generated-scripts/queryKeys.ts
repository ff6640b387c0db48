/**
 * Builds the cache keys for subjects, single generated scripts and the person's list of generated
 * scripts.
 */
export const generatedScriptQueryKeys = {
  chatbotSubject: (id: string) => ['chatbotSubject', id],
  chatbotGeneratedScript: (by: { chatbotId: string; scriptId: string; subjectId: string }) => [
    'chatbotGeneratedScript',
    by,
  ],
  myChatbotGeneratedScripts: (by: { chatbotId: string }) => ['myChatbotGeneratedScripts', by],
};
