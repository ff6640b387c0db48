export { ChatbotThreadBookmarksScreen } from './screens/ChatbotThreadBookmarksScreen';
export { ChatbotThreadMemoryDailyScreen } from './screens/ChatbotThreadMemoryDailyScreen';
export { ChatbotThreadMemoryEditScreen } from './screens/ChatbotThreadMemoryEditScreen';
export { ChatbotThreadMemoryScreen } from './screens/ChatbotThreadMemoryScreen';
