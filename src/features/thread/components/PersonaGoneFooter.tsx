import type { ComponentProps } from 'react';

import { useCreateNewThread } from '@/features/start-chat';
import { useTranslations } from '@/i18n/useTranslations';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { ChatbotThreadFooter } from './ChatbotThreadFooter';
import { useChatbotThreadStateContext } from './ChatbotThreadStateContext';

type PersonaGoneFooterProps = Omit<ComponentProps<typeof ChatbotThreadFooter>, 'barrier'>;

/**
 * A room keeps its persona for good. Once that was deleted, its field leads to a new chat with the
 * same character.
 */
export function PersonaGoneFooter(props: PersonaGoneFooterProps) {
  const { chatbotId } = useChatbotThreadStateContext();
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { handleCreateNewThread } = useCreateNewThread({ chatbotId, offersOldChats: false });

  async function startNewChat() {
    const threadId = await handleCreateNewThread();
    if (threadId) navigation.navigate('ChatbotThread', { threadId });
  }

  return (
    <ChatbotThreadFooter
      {...props}
      barrier={{ reason: translations['ui.thread.persona_deleted'], onPress: startNewChat }}
    />
  );
}
