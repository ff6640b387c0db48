import { useCreateGroupChatUserMessageMutation } from '@/api/group-chats/mutations';
import { useOutgoing } from '@/api/messages/useOutgoing';
import { MessageField } from '@/ui/chat/MessageField';

import { roomTexts } from '../roomTexts';

type GroupChatUserMessagesFooterProps = {
  groupChatThreadId: string;
  onSendStart: () => void;
};

export function GroupChatUserMessagesFooter({
  groupChatThreadId,
  onSendStart,
}: GroupChatUserMessagesFooterProps) {
  const { mutateAsync: createMessage } = useCreateGroupChatUserMessageMutation();
  const outgoing = useOutgoing(`${groupChatThreadId}-people`, (message) => {
    onSendStart();
    return createMessage({ groupChatThreadId, message });
  });
  return <MessageField {...outgoing} label={roomTexts.message} maxMessageLength={800} />;
}
