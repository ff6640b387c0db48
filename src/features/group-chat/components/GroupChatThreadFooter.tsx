import { useCreateGroupChatMessageMutation } from '@/api/group-chats/mutations';
import { useOutgoing } from '@/api/messages/useOutgoing';
import { isBlank } from '@/i18n/isBlank';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { MessageField } from '@/ui/chat/MessageField';
import { messageLimit } from '@/ui/chat/messageLimit';
import { ChatbotMessageSendButton } from '@/ui/chat/MessageSendButton';
import { useTextLimit } from '@/ui/controls/useTextLimit';

import { groupChatTexts } from '../texts';
import { spokeLast, type Turn } from '../turns';
import { GroupChatSessionIconAndName } from './GroupChatSessionIconAndName';
import { useGroupRoom } from './GroupRoomContext';

type GroupChatThreadFooterProps = {
  groupChatThreadId: string;
  turn: Turn;
  /** Until the person's session is known, nobody can say as whom they write. */
  isSessionLoading: boolean;
  /** Has the next line of a character written. */
  onPressGeneration: (chatbotId: string) => Promise<void>;
  isGenerating: boolean;
  /** Whoever only watches the room writes nothing. */
  viewerMode?: boolean;
  /** Something else has to end first. */
  relatedDisabled?: boolean;
  onSendStart: () => void;
  /** Runs whatever the answer is. */
  onSendEnd: () => void;
};

/** Here a person writes as themselves, or as the character they play in the room. */
export function GroupChatThreadFooter({
  groupChatThreadId,
  turn: { lastMessage, hasOnlySystemMessages },
  isSessionLoading,
  onPressGeneration,
  isGenerating,
  viewerMode = false,
  relatedDisabled = false,
  onSendStart,
  onSendEnd,
}: GroupChatThreadFooterProps) {
  const { session } = useGroupRoom();
  const chatbotId = session?.chatbotId ?? '';
  const maxMessageLength = useTextLimit(messageLimit);
  const { mutateAsync: createMessage } = useCreateGroupChatMessageMutation();

  const outgoing = useOutgoing(groupChatThreadId, async (message) => {
    onSendStart();
    await createMessage({
      groupChatThreadId,
      message,
      photoUrls: [],
      type: chatbotId ? 'assistant' : 'user',
      chatbotId,
    }).finally(onSendEnd);
    AnalyticsService.track('CreateMessage', { type: 'groupChat' });
  });

  // With nothing to send, the character of the person can have its next line written.
  const canGenerate =
    isBlank(outgoing.text) &&
    chatbotId !== '' &&
    !hasOnlySystemMessages &&
    !spokeLast(chatbotId, lastMessage);

  const isWaiting = isGenerating || relatedDisabled;
  if (viewerMode) return null;
  return (
    <MessageField
      {...outgoing}
      canSend={outgoing.canSend && !isSessionLoading && !isWaiting}
      isDimmed={isWaiting}
      label={groupChatTexts.message}
      maxMessageLength={maxMessageLength}
      hasActions
      sendsByEnter
      start={<GroupChatSessionIconAndName session={session ?? {}} size={40} />}
      button={
        canGenerate ? (
          <ChatbotMessageSendButton
            icon="star"
            label={groupChatTexts.line.generate}
            disabled={isWaiting}
            handlePress={() => onPressGeneration(chatbotId)}
          />
        ) : undefined
      }
    />
  );
}
