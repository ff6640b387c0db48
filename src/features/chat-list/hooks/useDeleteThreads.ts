import type { ChatbotThread } from '@/api/threads/contract';
import { useDeleteChatbotThread, useDeleteMultipleChatbotThread } from '@/api/threads/mutations';
import { useTranslations } from '@/i18n/useTranslations';

import { useConfirmForThreads } from './useConfirmForThreads';

/**
 * Deletes threads after the person has typed a confirmation. Returns whether they were deleted. The
 * team cannot delete what belongs to others.
 */
export function useDeleteThreads({ isDeveloperMode = false } = {}) {
  const { translations } = useTranslations();
  const confirm = useConfirmForThreads();
  const { mutateAsync: deleteOne } = useDeleteChatbotThread();
  const { mutateAsync: deleteSeveral } = useDeleteMultipleChatbotThread();

  return async function deleteThreads(threads: readonly ChatbotThread[]): Promise<boolean> {
    const isMeant = await confirm({
      title: translations['delete_chat.modal.title'],
      // The text has a line break that fits only one screen width.
      description: translations['delete_chat.modal.description'].replace(/\s+/g, ' '),
      conditionText: translations['app.chatbotthread.delete.placeholder'],
      submitKey: 'busyhour.deletemine.modal.button',
      threads,
    });
    if (!isMeant) return false;
    if (isDeveloperMode) {
      console.warn('YOU CANNOT DO THAT!');
      return false;
    }
    const [first, ...others] = threads.map(({ id }) => id);
    if (!first) return false;
    if (others.length === 0) await deleteOne({ chatbotThreadId: first });
    else await deleteSeveral({ chatbotThreadIds: [first, ...others] });
    return true;
  };
}
