import type { ThreadSettings } from '@/api/threads/contract';
import { useUpdateChatbotThreadMutation } from '@/api/threads/mutations';
import { useChatbotThread } from '@/api/threads/queries';

/** The chat mode that a thread keeps, and how to save another. */
export function useThreadSettingSelector({ threadId }: { threadId: string }) {
  const { data: chatbotThread, isFetching: isChatbotThreadFetching } = useChatbotThread(threadId);
  const { mutateAsync: updateThread, isPending: isSaving } = useUpdateChatbotThreadMutation();
  return {
    chatbotThread,
    isChatbotThreadFetching,
    selectedThreadSetting: chatbotThread?.threadSettings,
    /** The settings are saved whole. */
    handleUpdateSelectedThreadSetting: ({ threadSettings }: { threadSettings: ThreadSettings }) =>
      updateThread({ chatbotThreadId: threadId, data: { threadSettings } }),
    isSaving,
  };
}
