/*
 * Picks the look of one message: a notice with a button for the thoughts, or an ordinary message
 * that a double press likes. The given props pass through, and those set here win.
 */
import { useAuthUserId } from '@/api/session/authState';
import { PeekButton } from '@/features/thread';
import {
  ThreadMessage,
  type ThreadMessageProps,
} from '@/features/thread-memory/components/ThreadMessage';
import { isLiked } from '@/ui/chat/isLiked';

/** A message as in its room: people can like it, and open the character's thoughts. */
export function ChatbotThreadMessageDetailListItem(props: ThreadMessageProps) {
  const { message, actions } = props;
  const userId = useAuthUserId();
  const isOwn = message.type === 'user';
  // The person's own messages skip this branch even if they carry thoughts.
  if (message.innerThoughts && !isOwn) {
    return (
      <ThreadMessage
        {...props}
        kind="notice"
        footer={<PeekButton onPress={() => actions.onPressInnerThoughts(message)} />}
      />
    );
  }
  // A system message that gets here has no thoughts and is drawn as the character's.
  return (
    <ThreadMessage
      {...props}
      kind={message.type === 'system' ? 'character' : undefined}
      isLiked={isLiked(message, userId)}
      onDoublePress={isOwn ? undefined : () => actions.likeMessage(message)}
    />
  );
}
