/*
 * Maps each chatbot scope to the title, icon, colour and count limit for its events. Because the
 * record is keyed by `ChatbotScope`, a new scope doesn't compile until it has an entry here.
 */
import {
  PRIVATE_CHATBOT_EVENT_COUNT_LIMIT,
  PUBLIC_CHATBOT_EVENT_COUNT_LIMIT,
} from '@/api/chatbot-events/ChatbotEvent';
import type { ChatbotScope } from '@/api/chatbots/contract';
import type { TextKey } from '@/i18n/texts';
import type { IconName } from '@/ui/icons/iconPaths';
import type { ColorToken } from '@/ui/theme/colorTokens';

/**
 * `title` is a text key, not readable text, so it has to be translated before it is shown.
 */
type EventKind = { title: TextKey; icon: IconName; color: ColorToken; countLimit: number };

/** Events of the creator, and events that people write for themselves. */
export const eventKinds: Record<ChatbotScope, EventKind> = {
  PUBLIC: {
    title: 'app.ChatbotEventDetailScreen.original-event',
    icon: 'crown',
    color: 'base-primary-strong',
    countLimit: PUBLIC_CHATBOT_EVENT_COUNT_LIMIT,
  },
  PRIVATE: {
    title: 'app.ChatbotEventDetailScreen.my-event',
    icon: 'edit-person',
    color: 'base-etc-violet',
    countLimit: PRIVATE_CHATBOT_EVENT_COUNT_LIMIT,
  },
};
