import type { ReactNode } from 'react';

import type { ChatbotMessage } from '@/api/messages/contract';
import type { BubbleActions } from './MessageBubble';
import type { MessageLook } from './messageLook';
import { Narration } from './Narration';
import { SpokenMessage } from './SpokenMessage';
import { SystemMessageListItem } from './SystemMessageListItem';

type MessageKind = 'character' | 'person' | 'narration' | 'notice';

/** What is drawn of a message: those of group rooms, scenes and stories have it as well. */
export type DrawnMessage = Pick<
  ChatbotMessage,
  | 'type'
  | 'status'
  | 'reserveMessageStatus'
  | 'message'
  | 'imageUrl'
  | 'photoUrls'
  | 'createdAt'
  | 'bookmarkedAt'
  | 'errorReason'
> & {
  /** The service has not said yet that it has the message. */
  isUnconfirmed?: boolean;
};

export type MessageProps = {
  message: DrawnMessage;
  look: MessageLook;
  /** For screens that draw this type of message in another way than rooms do. */
  kind?: MessageKind;
  /** The picture of the one who speaks. */
  avatar?: ReactNode;
  /** Stands above the bubble. */
  name?: ReactNode;
  /** The name in words, for screen readers. */
  sender?: string;
  isLiked?: boolean;
  /** Covers what the person has written. */
  isMasked?: boolean;
  /** Replaces the text of the message. */
  content?: ReactNode;
  /** Replaces the time, such as the button that stops a reply. */
  control?: ReactNode;
  /** On the far side of the person's bubble. */
  hint?: ReactNode;
  /** Under the message: its rating, another try, the button of a notice. */
  footer?: ReactNode;
} & BubbleActions;

const kinds: Readonly<Partial<Record<ChatbotMessage['type'], MessageKind>>> = {
  user: 'person',
  environment: 'narration',
  system: 'notice',
};

/** One message on any screen: the room, the sheet to share, bookmarks, a search. */
export function Message({
  kind,
  message,
  look,
  footer,
  onOpenMenu,
  onPress,
  onDoublePress,
  ...spoken
}: MessageProps) {
  const drawnAs = kind ?? kinds[message.type] ?? 'character';
  switch (drawnAs) {
    case 'narration':
      return <Narration message={message} look={look} onOpenMenu={onOpenMenu} />;
    case 'notice':
      return (
        <SystemMessageListItem
          text={message.message ?? ''}
          content={spoken.content}
          isFlat={Boolean(message.errorReason)}
          look={look}
          onOpenMenu={onOpenMenu}
        >
          {footer}
        </SystemMessageListItem>
      );
    default:
      return (
        <SpokenMessage
          {...spoken}
          message={message}
          look={look}
          footer={footer}
          onOpenMenu={onOpenMenu}
          onPress={onPress}
          onDoublePress={onDoublePress}
          speaker={drawnAs}
        />
      );
  }
}
