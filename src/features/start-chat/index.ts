export { StartChatButton } from './components/StartChatButton';
export { useChatbotThreadNavigation } from './hooks/useChatbotThreadNavigation';
export { useCreateNewThread } from './hooks/useCreateNewThread';
export { useEnterExistingChatbotThread } from './hooks/useEnterExistingChatbotThread';
export { SelectThreadTypeScreen } from './screens/SelectThreadTypeScreen';
