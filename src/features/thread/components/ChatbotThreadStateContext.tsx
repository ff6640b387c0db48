import { createContext, type ReactNode, use } from 'react';

import type { ThreadType } from '@/api/threads/contract';

/**
 * The thread data that all parts of a room share. The text field's content is not included, or all
 * of them would render with every letter.
 */
type ChatbotThreadState = {
  threadId: string;
  /** Empty while the thread is not loaded. */
  chatbotId: string;
  /** The persona whom the person plays. */
  multiProfileId?: string;
  threadType?: ThreadType;
};

const ChatbotThreadStateContext = createContext<ChatbotThreadState>({
  threadId: '',
  chatbotId: '',
});

type ProviderProps = {
  children: ReactNode;
} & ChatbotThreadState;

export function ChatbotThreadStateContextsProvider({
  threadId,
  chatbotId,
  multiProfileId,
  threadType,
  children,
}: ProviderProps) {
  return (
    <ChatbotThreadStateContext value={{ threadId, chatbotId, multiProfileId, threadType }}>
      {children}
    </ChatbotThreadStateContext>
  );
}

export const useChatbotThreadStateContext = () => use(ChatbotThreadStateContext);
