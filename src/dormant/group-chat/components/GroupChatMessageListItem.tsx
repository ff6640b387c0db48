/*
 * Draws one row of a group conversation, or nothing if the message isn't meant for the reader. The
 * message type picks the form: system and environment messages go straight to Message, and the
 * rest go through SaidMessage, which adds the sender, the face, the stop button and the report
 * button. The reader's session and the actions come from the room context, so the list has to pass
 * just the message, its look and whether it is the newest.
 */
import { memo, useState } from 'react';

import type { GroupChatMessage } from '@/api/group-chats/records';
import { useAuthUserId } from '@/api/session/authState';
import { useUserById } from '@/api/users/queries';
import { UserName } from '@/dormant/shared/components/UserName';
import { ChatbotName } from '@/entities/character/ChatbotName';
import { useChatbotName } from '@/entities/character/useChatbotName';
import { ContentReportButtons } from '@/features/thread';
import { Message } from '@/ui/chat/Message';
import type { MessageLook } from '@/ui/chat/messageLook';
import { StopButton } from '@/ui/chat/StopButton';

import { isForReader, isMine, isOnOwnSide } from '../sides';
import { useGroupRoom } from './GroupRoomContext';
import { MemberFace } from './MemberFace';

type GroupChatMessageListItemProps = {
  message: GroupChatMessage;
  look: MessageLook;
  /** The newest message always has the button for reporting it. Others show it after a press. */
  isLatestMessage?: boolean;
};

// Memoized: when a message arrives, the list calls this for all rows, but only one is new.
export const GroupChatMessageListItem = memo(function GroupChatMessageListItem(
  props: GroupChatMessageListItemProps,
) {
  const { message, look } = props;
  const { session, openMenu } = useGroupRoom();
  const userId = useAuthUserId();
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (!isForReader(message, { userId, session })) return null;
  switch (message.type) {
    case 'system':
      return <Message message={message} look={look} onOpenMenu={() => openMenu(message)} />;
    case 'environment':
      return <Message message={message} look={look} />;
    default:
      // A component of its own, so that the state and the name queries exist for said messages
      // alone and the hooks above stay unconditional.
      return <SaidMessage {...props} />;
  }
});

function SaidMessage({ message, look, isLatestMessage = false }: GroupChatMessageListItemProps) {
  const { chatbotId, userId } = message;
  const { session, openMenu, stopLine, report } = useGroupRoom();
  const reader = { userId: useAuthUserId(), session };
  const isOwn = isOnOwnSide(message, reader);
  const isInProgress = message.status === 'PROCESSING';
  // Reporting and the menu wait for this: a message that is still being written, or isn't
  // confirmed yet, offers neither.
  const isFinished = !isInProgress && !message.isUnconfirmed;
  // The prop sets just the starting value. A row that was the newest when it appeared keeps its
  // button when another message follows, until a press toggles it.
  const [isReportShown, setReportShown] = useState(isLatestMessage);
  // People can't report what they wrote as themselves. A line of a character can be reported even
  // if it is on the reader's own side.
  const canReport = isFinished && (!isOwn || Boolean(chatbotId));

  // Hooks can't be skipped, so the character and the person are both looked up for each message,
  // though the sender is just one of them. The character wins if both ids are set.
  const characterName = useChatbotName(chatbotId ?? '');
  const { data: person } = useUserById({ userId: userId ?? '' });
  const name = { variant: 'p13', color: look.palette.beside } as const;
  return (
    <Message
      message={message}
      look={look}
      kind={isOwn ? 'person' : 'character'}
      sender={chatbotId ? characterName : person?.nickname}
      avatar={<MemberFace chatbotId={chatbotId} userId={userId} size={40} />}
      name={
        chatbotId ? (
          <ChatbotName chatbotId={chatbotId} {...name} />
        ) : (
          <UserName userId={userId} {...name} />
        )
      }
      control={
        isInProgress && !isOwn && isMine(message, reader) ? (
          <StopButton color={look.palette.beside} stop={() => stopLine(message)} />
        ) : undefined
      }
      footer={
        canReport &&
        isReportShown && (
          <ContentReportButtons about="chatbotmessage" onPress={() => report(message)} />
        )
      }
      onPress={canReport ? () => setReportShown(!isReportShown) : undefined}
      onOpenMenu={isFinished ? () => openMenu(message) : undefined}
    />
  );
}
