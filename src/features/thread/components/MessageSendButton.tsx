import { isMissing } from '@/api/client/ApiError';
import { useRoomFact } from '@/api/messages/queries';
import { useComposer, useComposerText } from '@/api/messages/useComposer';
import { useChatbotThread } from '@/api/threads/queries';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { legible } from '@/ui/theme/legible';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

import { useMessageTerms } from '../hooks/useMessageTerms';
import { useChatbotThreadStateContext } from './ChatbotThreadStateContext';

export const SEND_BUTTON_HEIGHT = 30;
const SEND_ICON_SIZE = 20;
const SEND_ICON_PADDING = 5;

type MessageSendButtonProps = {
  relatedDisabled: boolean;
  maxMessageLength: number;
};

export function MessageSendButton({ relatedDisabled, maxMessageLength }: MessageSendButtonProps) {
  const { threadId } = useChatbotThreadStateContext();
  const { translations } = useTranslations();
  const composer = useComposer(threadId);
  const text = useComposerText(threadId);
  // Until the messages are loaded, it is not known whether a reply is still being written.
  const isLoading = useRoomFact(threadId, ({ state }) => state === 'loading');
  const terms = useMessageTerms();
  const { refetch } = useChatbotThread(threadId);
  const toast = useToast();

  async function send() {
    if (text.length > maxMessageLength) {
      const message = fillPlaceholders(
        translations['chatbotThread.messageSendButton.warn-maxLength'],
        { MAX_MESSAGE_LENGTH: maxMessageLength },
      );
      toast.show({ message, status: 'error' });
      return;
    }
    try {
      await composer.send(terms);
    } catch (error) {
      // If the whole room was deleted, its screen shows that.
      if (isMissing(error) && isMissing((await refetch()).error)) return;
      toast.showError(error);
    }
  }

  return (
    <ChatbotMessageSendButton
      disabled={relatedDisabled || isLoading || text.trim() === ''}
      // Not awaited, because the lock of the room decides when the next message can be sent.
      handlePress={() => void send()}
    />
  );
}

type ChatbotMessageSendButtonProps = {
  disabled: boolean;
  handlePress: () => void;
};

function ChatbotMessageSendButton({ disabled, handlePress }: ChatbotMessageSendButtonProps) {
  const { background, text } = useThreadAppTheme().screen;
  const { translations } = useTranslations();
  return (
    <Touchable
      aria-label={translations['ui.send']}
      disabled={disabled}
      onPress={handlePress}
      style={{
        padding: SEND_ICON_PADDING,
        borderRadius: SEND_BUTTON_HEIGHT / 2,
        backgroundColor: background._90,
        opacity: disabled ? 0.5 : 1,
      }}
    >
      <SvgIcon
        name="send"
        size={SEND_ICON_SIZE}
        color={legible(background._10, text._50, background._90)}
      />
    </Touchable>
  );
}
