export { prepareHome } from './prepareHome';
export { ChatbotSelectScreen } from './screens/ChatbotSelectScreen';
export { ChatbotSettingScreen } from './screens/ChatbotSettingScreen';
export { HomeScreen } from './screens/HomeScreen';
export { OriginalChatbotSelectScreen } from './screens/OriginalChatbotSelectScreen';
export { TagChatbotListScreen } from './screens/TagChatbotListScreen';
