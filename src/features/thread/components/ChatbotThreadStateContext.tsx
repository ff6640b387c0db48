import { createContext, type ReactNode, use } from 'react';

import type { ThreadType } from '@/api/threads/contract';

/**
 * What the parts of a room need to know of its thread. The composer's text is not among it: whoever
 * reads this would be drawn anew at each letter.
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
