export { ChatbotScreen } from './screens/ChatbotScreen';
export { HiddenChatbotThreadListScreen } from './screens/HiddenChatbotThreadListScreen';
