export { StartChatButton } from './components/StartChatButton';
export { useCreateNewThread } from './hooks/useCreateNewThread';
export { useEnterExistingChatbotThread } from './hooks/useEnterExistingChatbotThread';
