export { NovelCard } from './components/NovelCard';
export { NovelSectionIndicator } from './components/NovelSectionIndicator';
export { ChatbotNovelDetailScreen } from './screens/ChatbotNovelDetailScreen';
export { ChatbotNovelEpisodeCommentScreen } from './screens/ChatbotNovelEpisodeCommentScreen';
export { MyNovelsScreen } from './screens/MyNovelsScreen';
export { ChatbotNovelEpisodeCoverScreen } from './screens/ChatbotNovelEpisodeCoverScreen';
export { ChatbotNovelEpisodeEndingScreen } from './screens/ChatbotNovelEpisodeEndingScreen';
export { ChatbotNovelEpisodeScreen } from './screens/ChatbotNovelEpisodeScreen';
