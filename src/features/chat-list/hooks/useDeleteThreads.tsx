import { ScrollView, StyleSheet } from 'react-native';

import type { ChatbotThread } from '@/api/threads/contract';
import { useDeleteChatbotThread, useDeleteMultipleChatbotThread } from '@/api/threads/mutations';
import { useTranslations } from '@/i18n/useTranslations';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { TypedConfirmModal } from '@/ui/dialogs/TypedConfirmModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { ThreadItem } from '@/ui/identity/ThreadItem';

/** Deletes threads after the person has typed a confirmation. Returns whether they were deleted. */
export function useDeleteThreads() {
  const { translations } = useTranslations();
  const { show: askForPhrase } = useAsyncModal(TypedConfirmModal);
  const { mutateAsync: deleteOne } = useDeleteChatbotThread();
  const { mutateAsync: deleteSeveral } = useDeleteMultipleChatbotThread();

  return async function deleteThreads(threads: readonly ChatbotThread[]): Promise<boolean> {
    const isMeant = await askOrNull(
      askForPhrase({
        title: translations['delete_chat.modal.title'],
        // The text has a line break that fits only one screen width.
        description: translations['delete_chat.modal.description'].replace(/\s+/g, ' '),
        conditionText: translations['app.chatbotthread.delete.placeholder'],
        submitKey: 'busyhour.deletemine.modal.button',
        children: (
          <ScrollView style={styles.list} contentContainerStyle={styles.items}>
            {threads.map((thread) => (
              <ThreadItem key={thread.id} thread={thread} />
            ))}
          </ScrollView>
        ),
      }),
    );
    if (!isMeant) return false;
    const [first, ...others] = threads.map(({ id }) => id);
    if (!first) return false;
    if (others.length === 0) await deleteOne({ chatbotThreadId: first });
    else await deleteSeveral({ chatbotThreadIds: [first, ...others] });
    return true;
  };
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: 160 },
  items: { gap: 12 },
});
