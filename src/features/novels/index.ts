export { NovelCard } from './components/NovelCard';
export { NovelSectionIndicator } from './components/NovelSectionIndicator';
export { ChatbotNovelDetailScreen } from './screens/ChatbotNovelDetailScreen';
export { MyNovelsScreen } from './screens/MyNovelsScreen';
