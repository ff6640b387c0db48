export { ChatbotThreadMemoryEditScreen } from './screens/ChatbotThreadMemoryEditScreen';
export { ChatbotThreadMemoryScreen } from './screens/ChatbotThreadMemoryScreen';
