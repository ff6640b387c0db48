export { ChatbotThreadScreen } from './screens/ChatbotThreadScreen';
export { ChatbotThreadCreateSceneModalScreen } from './screens/ChatbotThreadCreateSceneModalScreen';
export { InnerThoughtsListScreen } from './screens/InnerThoughtsListScreen';
export { ChatbotMessageListItem } from './components/ChatbotMessageListItem';
export { useInnerThoughts } from './inner-thoughts/useInnerThoughts';
export { PeekButton } from './inner-thoughts/PeekButton';
export { ContentReportButtons } from './reports/ContentReportButtons';
export { useUpsertContentReportWithModals } from './reports/useUpsertContentReportWithModals';
