export { ChatbotScreen } from './screens/ChatbotScreen';
