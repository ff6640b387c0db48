export { ChatbotThreadBookmarksScreen } from './screens/ChatbotThreadBookmarksScreen';
export { ChatbotThreadMemoryEditScreen } from './screens/ChatbotThreadMemoryEditScreen';
export { ChatbotThreadMemoryScreen } from './screens/ChatbotThreadMemoryScreen';
