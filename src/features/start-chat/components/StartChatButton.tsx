import type { StyleProp, ViewStyle } from 'react-native';

import { useChatbotById } from '@/api/chatbots/queries';
import { useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { useCreateNewThread } from '../hooks/useCreateNewThread';
import { needsChatCode } from '../needsChatCode';

type StartChatButtonProps = {
  chatbotId: string;
  style?: StyleProp<ViewStyle>;
};

/** Leads from a character to a chat with them. */
export function StartChatButton({ chatbotId, style }: StartChatButtonProps) {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const userId = useAuthUserId();
  const { data: chatbot } = useChatbotById({ chatbotId });
  const { handleCreateNewThread } = useCreateNewThread({ chatbotId });

  async function start() {
    const threadId = await handleCreateNewThread();
    if (threadId) navigation.navigate('ChatbotThread', { threadId });
  }

  return (
    <Button
      startIconName={chatbot && needsChatCode(chatbot, userId) ? 'lock' : undefined}
      disabled={!chatbot}
      onPress={start}
      style={style}
    >
      {translations['chatbotprofile.chatbtnlabel']}
    </Button>
  );
}
