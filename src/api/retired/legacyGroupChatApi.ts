import { fails, resolves, retired, throwsAtCall } from './retired';

export const legacyGroupChatApi = retired({
  createGroupChatThread: fails,
  getGroupChatThreadById: resolves(null),
  updateGroupChatThread: fails,
  deleteGroupChatThread: fails,
  findAllGroupChatThreads: fails,
  requestGroupChatThreadDynamicLink: fails,
  enterGroupChatThread: fails,
  leaveGroupChatThread: fails,
  isGroupChatThreadExisted: fails,

  findAllSessionsByGroupChatThreadId: fails,
  findGroupChatSession: fails,
  listenGroupChatSession: throwsAtCall,
  findMyGroupChatSessions: resolves([]),
  getMyGroupChatSessionByThreadId: fails,
  createGroupChatSession: fails,
  updateGroupChatSession: fails,
  updateGroupChatSessionRelationship: fails,

  getGroupChatMessagesByThreadId: fails,
  getLastGroupChatMessage: fails,
  listenLastGroupChatMessage: throwsAtCall,
  generateGroupChatMessage: fails,
  createGroupChatMessage: fails,
  createGroupChatEnvironmentMessage: fails,
  createGroupChatChatbotMessage: fails,
  updateGroupChatMessage: fails,
  deleteGroupChatMessage: fails,

  getGroupChatUserMessagesByThreadId: fails,
  getLastGroupChatUserMessage: fails,
  listenLastGroupChatUserMessage: throwsAtCall,
  createGroupChatUserMessage: fails,
});
