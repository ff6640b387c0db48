import { fails, retired, throwsAtCall } from './retired';

export const legacyChatbotScriptSubjectApi = retired({
  createChatbotScriptSubject: fails,
  getChatbotScriptSubjectById: fails,
});

export const legacyChatbotGeneratedScriptApi = retired({
  generateChatbotScript: fails,
  getChatbotGeneratedScript: fails,
  listenChatbotGeneratedScript: throwsAtCall,
  updateChatbotGeneratedScript: fails,
});
