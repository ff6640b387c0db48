export { useHandleChatbotDelete } from './hooks/useHandleChatbotDelete';
export { useTellChatbotFailure } from './hooks/useTellChatbotFailure';
export { ChatbotCreateScreen } from './screens/ChatbotCreateScreen';
export { ChatbotEditScreen } from './screens/ChatbotEditScreen';
export { ChatbotFormPreviewScreen } from './screens/ChatbotFormPreviewScreen';
export { HashTagSelectScreen } from './screens/HashTagSelectScreen';
export { HiddenChatbotListScreen } from './screens/HiddenChatbotListScreen';
