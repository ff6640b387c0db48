export { NovelCard } from './components/NovelCard';
export { NovelSectionIndicator } from './components/NovelSectionIndicator';
