export { ChatbotThreadScreen } from './screens/ChatbotThreadScreen';
