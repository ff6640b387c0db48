export { prepareHome } from './prepareHome';
export { ChatbotSelectScreen } from './screens/ChatbotSelectScreen';
export { HomeScreen } from './screens/HomeScreen';
