export { ChatbotSubThreadHistoryScreen } from './screens/ChatbotSubThreadHistoryScreen';
export { ChatbotSubThreadScreen } from './screens/ChatbotSubThreadScreen';
export { ChatbotThreadSceneDetailScreen } from './screens/ChatbotThreadSceneDetailScreen';
export { ChatbotThreadSceneListScreen } from './screens/ChatbotThreadSceneListScreen';
