/*
 * Draws a message written by a person, with that person's icon, name and nickname.
 */
import { memo } from 'react';

import type { GroupChatMessage } from '@/api/group-chats/records';
import { useAuthUserId } from '@/api/session/authState';
import { useUserById } from '@/api/users/queries';
import { UserName } from '@/dormant/shared/components/UserName';
import { UserIcon } from '@/entities/person/UserIcon';
import { Message } from '@/ui/chat/Message';
import type { MessageLook } from '@/ui/chat/messageLook';

type GroupChatUserMessageListItemProps = {
  message: GroupChatMessage;
  look: MessageLook;
};

// Memoized: when a message arrives, the list calls this for all rows, but only one is new.
export const GroupChatUserMessageListItem = memo(function GroupChatUserMessageListItem({
  message,
  look,
}: GroupChatUserMessageListItemProps) {
  const { userId = '' } = message;
  // Only the reader's own messages get the kind 'person'. Those of other people are drawn like the
  // lines of characters, so that the reader can tell their own from the rest.
  const isMine = useAuthUserId() === userId;
  // Until the author is loaded, the message is shown without a sender.
  const { data: author } = useUserById({ userId });
  return (
    <Message
      message={message}
      look={look}
      kind={isMine ? 'person' : 'character'}
      sender={author?.nickname}
      avatar={<UserIcon uid={userId} size={40} />}
      name={<UserName userId={userId} variant="p13" color={look.palette.beside} />}
    />
  );
});
