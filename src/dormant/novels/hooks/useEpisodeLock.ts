import { answerOf } from '@/api/cache/answerOf';
import { useChatbotContact } from '@/api/contacts/queries';
import type { ChatbotContact } from '@/api/contacts/records';
import type { ChatbotEpisode } from '@/api/novels/records';
import { useChatbotThread } from '@/api/threads/queries';
import { novelTexts } from '@/features/novels/texts';
import { useEnterExistingChatbotThread } from '@/features/start-chat';
import { AgreeModal } from '@/ui/dialogs/AgreeModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';

export type EpisodeLockState = 'UNLOCKED' | 'LOCKED';

type Options = {
  episode: Pick<ChatbotEpisode, 'minIntimacyScore'> | null | undefined;
  /** The main character of the novel. */
  chatbotId: string;
  /** The closeness in this room is used while the closeness with the character is unknown. */
  chatbotThreadId?: string;
};

/**
 * Some episodes need a certain closeness with the character. Readers who are not close enough are
 * sent to the chat.
 */
export function useEpisodeLock({ episode, chatbotId, chatbotThreadId = '' }: Options) {
  const contact = useChatbotContact(chatbotId);
  const { data: thread } = useChatbotThread(chatbotThreadId);
  const { show } = useAsyncModal(AgreeModal);
  const { handleEnterChattingThread } = useEnterExistingChatbotThread({ chatbotId });

  const needed = episode?.minIntimacyScore ?? 0;
  const isCloseEnough = (known: ChatbotContact | null | undefined) =>
    needed <= (known?.intimacyScore || thread?.maxIntimacyScore || 0);
  const isLocked = !contact.isPending && !isCloseEnough(contact.data);
  const lockState: EpisodeLockState = isLocked ? 'LOCKED' : 'UNLOCKED';

  return {
    lockState,
    /** Resolves with true if the reader may open the episode. If not, offers the chat. */
    async passLock(): Promise<boolean> {
      if (needed === 0 || isCloseEnough(await answerOf(contact))) return true;
      if (await askOrNull(show(novelTexts.locked))) await handleEnterChattingThread();
      return false;
    },
  };
}
