import { useChatModeById } from '@/api/chat-modes/queries';
import { useChatbotThread } from '@/api/threads/queries';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';

import { StoryModeModal } from '../components/StoryModeModal';

const DEFAULT_MODE = 'STANDARD';

/** The chat mode of a thread, and the dialog that changes it. */
export function useThreadSettingActions({ threadId }: { threadId: string }) {
  const thread = useChatbotThread(threadId);
  const { modeId } = thread.data?.threadSettings ?? {};
  const mode = useChatModeById({ id: modeId });
  const { show } = useAsyncModal(StoryModeModal);

  const isServed = mode.data !== null;
  return {
    modeId,
    /** Null if it is not offered any more, undefined until it is known. */
    chatMode: mode.data,
    /** True only when the service has answered: after a failed request the mode is unknown. */
    isModeMissing: thread.data !== undefined && !thread.isFetching && !(modeId && isServed),
    handleShowModeSelector() {
      if (!thread.data) return;
      void show({
        chatbotThreadId: threadId,
        initialChatSetting: { modeId: modeId ?? DEFAULT_MODE },
      });
    },
  };
}
