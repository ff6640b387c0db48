export { ChatbotThreadScreen } from './screens/ChatbotThreadScreen';
export { messageLimit } from './messageLimit';
