export { ChatbotScreen } from './screens/ChatbotScreen';
export { ChatbotThreadListScreen } from './screens/ChatbotThreadListScreen';
export { HiddenChatbotThreadListScreen } from './screens/HiddenChatbotThreadListScreen';
