import './dateFormat';

/**
 * All screens but the first, loaded as one piece: the browser's bundle puts what two pieces share
 * before the first screen.
 */
export * from '@/features/discovery';
export * from '@/features/personas';
export * from '@/features/profiles';
export * from '@/features/settings';
export * from '@/features/start-chat';
export * from '@/features/thread';
export { HiddenChatbotThreadListScreen, ChatbotThreadListScreen } from '@/features/chat-list';
export { GalleryScreen } from './gallery/GalleryScreen';
