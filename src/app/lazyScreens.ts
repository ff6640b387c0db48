import './timeWords';

/**
 * All screens except the first, in one file. With several files, the bundler would load their
 * common code before the first screen.
 */
export * from '@/dormant/screens';
export * from '@/features/authoring';
export * from '@/features/discovery';
export * from '@/features/economy';
export * from '@/features/personas';
export * from '@/features/profiles';
export * from '@/features/settings';
export * from '@/features/thread';
export * from '@/features/thread-memory';
export * from '@/features/web-pages';
export { HiddenChatbotThreadListScreen, ChatbotThreadListScreen } from '@/features/chat-list';
export { AppLifecycleEffects } from './AppLifecycleEffects';
export { UnreadDot } from './UnreadDot';
export { GalleryScreen } from './gallery/GalleryScreen';
