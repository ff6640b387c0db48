import { createContext, type ReactNode, use, useState } from 'react';
import { LayoutAnimation } from 'react-native';

import { useStoredSetting } from '@/api/cache/useStoredSetting';
import type { ThreadType } from '@/api/threads/contract';

/**
 * The thread data that all parts of a room share. The text field's content is not included, or all
 * of them would render with every letter.
 */
type RoomFacts = {
  threadId: string;
  /** Empty while the thread is not loaded. */
  chatbotId: string;
  /** The persona whom the person plays. */
  multiProfileId?: string;
  threadType?: ThreadType;
};

type ChatbotThreadState = {
  /** A character of the person's own that speaks for them. Kept on the phone for each room. */
  selectedChatbotId: string;
  setSelectedChatbotId: (chatbotId: string) => void;
  /** Flips when the service has improved what the person wrote. */
  isBannerExpanded: boolean;
  toggleBanner: () => void;
} & RoomFacts;

const ChatbotThreadStateContext = createContext<ChatbotThreadState>({
  threadId: '',
  chatbotId: '',
  selectedChatbotId: '',
  setSelectedChatbotId: () => {},
  isBannerExpanded: false,
  toggleBanner: () => {},
});

type ProviderProps = {
  children: ReactNode;
} & RoomFacts;

export function ChatbotThreadStateContextsProvider({ children, ...room }: ProviderProps) {
  const [selectedChatbotId = '', setSelectedChatbotId] = useStoredSetting<string>(
    `chatbotThreadUserChatbotId-${room.threadId}`,
    '',
  );
  const [isBannerExpanded, setBannerExpanded] = useState(false);

  function toggleBanner() {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setBannerExpanded((wasExpanded) => !wasExpanded);
  }

  const speaker = { selectedChatbotId, setSelectedChatbotId };
  const banner = { isBannerExpanded, toggleBanner };
  return (
    <ChatbotThreadStateContext value={{ ...room, ...speaker, ...banner }}>
      {children}
    </ChatbotThreadStateContext>
  );
}

export const useChatbotThreadStateContext = () => use(ChatbotThreadStateContext);
