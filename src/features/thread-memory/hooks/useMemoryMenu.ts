import type { ChatbotThreadMemory } from '@/api/memories/contract';
import { useChatbotThreadMemoryDeleteMutation } from '@/api/memories/mutations';
import { useTranslations } from '@/i18n/useTranslations';
import { MenuModal } from '@/ui/dialogs/MenuModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useConfirm } from '@/ui/dialogs/useConfirm';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { isSummary } from '../memoryRows';

type MemoryMenuOptions = {
  chatbotThreadId: string;
  onDeleted?: () => void;
};

/** The menu of a memory. People can correct or delete it. */
export function useMemoryMenu({ chatbotThreadId, onDeleted }: MemoryMenuOptions) {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const confirm = useConfirm();
  const { show } = useAsyncModal(MenuModal);
  const { mutateAsync: deleteMemory } = useChatbotThreadMemoryDeleteMutation({ chatbotThreadId });

  async function remove({ id: memoryId }: ChatbotThreadMemory) {
    const isSure = await confirm({
      title: translations['chatbotmemolist.deletememotitle'],
      description: translations['chatbotmemolist.deletelabel'],
      confirmTitle: translations['chatbotmemolist.deleteoption'],
      isDestructive: true,
    });
    if (!isSure) return;
    await deleteMemory({ memoryId });
    onDeleted?.();
  }

  const edit = (memory: ChatbotThreadMemory) =>
    navigation.navigate('ChatbotThreadMemoryEdit', {
      threadId: chatbotThreadId,
      memoryId: memory.id,
      summary: memory.summary,
      importance: memory.importance ?? 0,
      isSummarizedMemory: isSummary(memory),
    });

  return (memory: ChatbotThreadMemory) =>
    void show({
      menuItems: [
        { title: translations['chatbotmemolist.deleteoption'], onPress: () => remove(memory) },
        { title: translations['chatbotmemolist.updateoption'], onPress: () => edit(memory) },
      ],
    });
}
