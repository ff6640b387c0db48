import { fails, retired, returns } from './retired';

export const legacySceneApi = retired({
  startScene: fails,
  finishScene: fails,
  getChatbotThreadScenes: fails,
  getChatbotThreadScene: fails,
  deleteChatbotThreadScene: fails,
  findLatestChatbotThreadScene: fails,
  generateChatbotThreadSituationScript: fails,
  generateNextSceneRecommendations: fails,
  updateSceneContext: fails,
  listenLatestChatbotThreadScene: returns(null),
});
