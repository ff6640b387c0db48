import { useChatbotById } from '@/api/chatbots/queries';
import { useMessageRoad } from '@/api/messages/useMessageRoad';
import type { ChatbotThread } from '@/api/threads/contract';
import {
  useDeleteChatbotThread,
  useResetChatbotThread,
  useUpdateChatbotThreadMutation,
} from '@/api/threads/mutations';
import { useAppliedChatbotName } from '@/entities/character/useAppliedChatbotName';
import { useThreadTitle } from '@/entities/room/useThreadTitle';
import { useConfirmForThreads, useDeleteThreads, useTellDeletion } from '@/features/chat-list';
import { useTranslations } from '@/i18n/useTranslations';
import { useRenameRoom } from '@/ui/chat/useRenameRoom';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

/** The actions in the drawer of a room that concern the whole room. `onClose` closes the drawer. */
export function useThreadOptions({
  thread,
  onClose,
}: {
  thread: ChatbotThread;
  onClose: () => void;
}) {
  const { id: chatbotThreadId, chatbotId } = thread;
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { data: chatbot } = useChatbotById({ chatbotId });
  const { isGone: isCharacterGone } = useThreadTitle(thread);
  const { getAppliedChatbotName } = useAppliedChatbotName(chatbot);

  const rename = useRenameRoom();
  const confirm = useConfirmForThreads();
  const { deleteThread: deleteWithPhrase } = useDeleteThreads();
  const { mutateAsync: updateThread, isPending: isSaving } = useUpdateChatbotThreadMutation();
  const { mutateAsync: deleteThread } = useDeleteChatbotThread();
  const { mutateAsync: resetThread } = useResetChatbotThread();
  const road = useMessageRoad();
  const tellDeletion = useTellDeletion();

  const handleEditTitle = () =>
    rename({
      title: thread.title,
      async save(title) {
        await updateThread({ chatbotThreadId, data: { title } });
        onClose();
      },
    });

  async function handleInitializeChat() {
    const isMeant = await confirm({
      title: translations['initialize_chat.title'],
      description: translations['app.chatbotthread.initialize.description'],
      conditionText: translations['app.chatbotthread.initialize.placeholder'],
      submitKey: 'initialize',
      threads: [thread],
    });
    if (!isMeant) return;
    const { id: threadId } = await resetThread(thread);
    await road.composer(chatbotThreadId).empty(road.composer(threadId));
    navigation.replace('ChatbotThread', { threadId });
  }

  /** The usual question shows which room will be lost. Without its character, it has no name. */
  async function deleteWithoutPhrase() {
    const isMeant = await confirm({
      title: translations['delete_chat.title'],
      description: translations['delete_chat.description.deleted_character'],
      submitKey: 'busyhour.deletemine.modal.button',
    });
    if (isMeant) await deleteThread({ chatbotThreadId });
    return isMeant;
  }

  async function handleDeleteChat() {
    const isDeleted = isCharacterGone
      ? await deleteWithoutPhrase()
      : await deleteWithPhrase(thread);
    if (!isDeleted) return;
    navigation.popTo('MainTab', { screen: 'ChatbotTab' });
    if (isCharacterGone) return;
    // Without its record, a character has no name, only a word for the typed confirmation.
    tellDeletion({ chatbotName: chatbot ? getAppliedChatbotName() : undefined });
  }

  return { isSaving, handleEditTitle, handleInitializeChat, handleDeleteChat };
}
