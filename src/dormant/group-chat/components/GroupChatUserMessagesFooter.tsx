/*
 * Connects the message field to the request that posts a person's message to a group, with
 * useOutgoing between them.
 */
import { useOutgoing } from '@/dormant/shared/api/messages/useOutgoing';
import { MessageField } from '@/ui/chat/MessageField';

import { useCreateGroupChatUserMessageMutation } from '../api/mutations';
import { groupChatTexts } from '../texts';

type GroupChatUserMessagesFooterProps = {
  groupChatThreadId: string;
  onSendStart: () => void;
};

export function GroupChatUserMessagesFooter({
  groupChatThreadId,
  onSendStart,
}: GroupChatUserMessagesFooterProps) {
  const { mutateAsync: createMessage } = useCreateGroupChatUserMessageMutation();
  // The suffix gives this field a key of its own, apart from anything that is kept under the bare
  // thread id.
  const outgoing = useOutgoing(`${groupChatThreadId}-people`, (message) => {
    // Runs before the request, so the caller can react without waiting for the server.
    onSendStart();
    return createMessage({ groupChatThreadId, message });
  });
  return (
    <MessageField
      sendsByEnter
      {...outgoing}
      label={groupChatTexts.message}
      maxMessageLength={800}
    />
  );
}
