export { ChatbotScreen } from './screens/ChatbotScreen';
export { ChatbotThreadListScreen } from './screens/ChatbotThreadListScreen';
export { HiddenChatbotThreadListScreen } from './screens/HiddenChatbotThreadListScreen';
export { ThreadList } from './components/ThreadList';
export { useConfirmForThreads } from './hooks/useConfirmForThreads';
export { useDeleteThreads } from './hooks/useDeleteThreads';
export { useTellDeletion } from './hooks/useTellDeletion';
