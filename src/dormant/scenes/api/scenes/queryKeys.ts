/**
 * Builds the cache keys for a thread's latest scene, its scene list and single scenes.
 */
export const sceneQueryKeys = {
  latestChatbotThreadScene: (id: string) => ['latestChatbotThreadScene', id],
  chatbotThreadScenes: (id: string) => ['chatbotThreadScenes', id],
  chatbotThreadScene: (by: { threadId: string; sceneId: string }) => ['chatbotThreadScene', by],
};
