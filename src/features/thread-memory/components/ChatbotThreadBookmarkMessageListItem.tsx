import { ThreadMessage, type ThreadMessageProps } from './ThreadMessage';

/** A bookmarked or found message. What the service told in between looks like the character's words. */
export const ChatbotThreadBookmarkMessageListItem = (props: ThreadMessageProps) => (
  <ThreadMessage {...props} kind={props.message.type === 'system' ? 'character' : undefined} />
);
