import type { ComponentProps } from 'react';

import { useComposer, useComposerText } from '@/api/messages/useComposer';
import { useChatbotThread } from '@/api/threads/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { MessageField } from '@/ui/chat/MessageField';

import { useEnrichedMessage } from '../hooks/useEnrichedMessage';
import { useSendMessage } from '../hooks/useSendMessage';
import { ChatbotThreadKeyboardAreaButton } from './ChatbotThreadKeyboardAreaButton';
import { useChatbotThreadStateContext } from './ChatbotThreadStateContext';
import { useKeyboardAvoidingViewContext } from './KeyboardAvoidingView';

type ChatbotThreadFooterProps = {
  /** The room waits for an answer. What is typed meanwhile stays. */
  relatedDisabled: boolean;
  maxMessageLength: number;
  /** Why nothing can be written in this room. */
  barrier?: ComponentProps<typeof MessageField>['barrier'];
};

/** The text field with its buttons. Only this part of the room renders with every letter. */
export function ChatbotThreadFooter({
  relatedDisabled,
  maxMessageLength,
  barrier,
}: ChatbotThreadFooterProps) {
  const { threadId } = useChatbotThreadStateContext();
  const { translations } = useTranslations();
  const { leaveToKeyboard } = useKeyboardAvoidingViewContext();
  const { data: thread } = useChatbotThread(threadId);
  const composer = useComposer(threadId);
  const text = useComposerText(threadId);
  const { canSend, send } = useSendMessage();
  useEnrichedMessage();

  return (
    <MessageField
      text={text}
      write={(next) => composer.write(next)}
      // Not awaited, because the lock of the room decides when the next message can be sent.
      send={() => void send()}
      canSend={!relatedDisabled && canSend}
      label={translations['chat.message_input.placeholder']}
      placeholder={
        relatedDisabled ? translations['chat.message_input.waiting_reply.placeholder'] : undefined
      }
      maxMessageLength={maxMessageLength}
      hasActions
      sendsByEnter
      barrier={barrier}
      start={
        <ChatbotThreadKeyboardAreaButton
          hasThreadNotification={thread?.showChatbotBadge ?? false}
          style={{ marginBottom: 2 }}
        />
      }
      onFocus={leaveToKeyboard}
    />
  );
}
