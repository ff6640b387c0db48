export { BriefMemoryListScreen } from './screens/BriefMemoryListScreen';
export { ChatbotThreadBookmarksScreen } from './screens/ChatbotThreadBookmarksScreen';
export { ChatbotThreadMemoryDailyScreen } from './screens/ChatbotThreadMemoryDailyScreen';
export { ChatbotThreadMemoryEditScreen } from './screens/ChatbotThreadMemoryEditScreen';
export { ChatbotThreadMemoryScreen } from './screens/ChatbotThreadMemoryScreen';
export { ChatbotThreadMessageDetailScreen } from './screens/ChatbotThreadMessageDetailScreen';
export { ChatbotThreadSearchMessageScreen } from './screens/ChatbotThreadSearchMessageScreen';
