import { useOutgoing } from '@/dormant/shared/api/messages/useOutgoing';
import { isBlank } from '@/i18n/isBlank';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { MessageField } from '@/ui/chat/MessageField';
import { messageLimit } from '@/ui/chat/messageLimit';
import { ChatbotMessageSendButton } from '@/ui/chat/MessageSendButton';
import { useTextLimit } from '@/ui/controls/useTextLimit';

import { useCreateGroupChatMessageMutation } from '../api/mutations';
import { groupChatTexts } from '../texts';
import { spokeLast, type Turn } from '../turns';
import { GroupChatSessionIconAndName } from './GroupChatSessionIconAndName';
import { useGroupRoom } from './GroupRoomContext';

type GroupChatThreadFooterProps = {
  groupChatThreadId: string;
  turn: Turn;
  /** Until the person's session is loaded, the app doesn't know as whom they write. */
  isSessionLoading: boolean;
  /** Orders the next line of a character. */
  onPressGeneration: (chatbotId: string) => Promise<void>;
  isGenerating: boolean;
  /** True if the person only watches the room. Then they can't write. */
  viewerMode?: boolean;
  /** True while the person has to wait for something else. */
  relatedDisabled?: boolean;
  onSendStart: () => void;
  /** Called after each attempt, whether or not it has worked. */
  onSendEnd: () => void;
};

/**
 * The text field of a group room. People write as themselves, or as the character that they play
 * there.
 */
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

  // If the text field is empty, the person can order the next line of their character.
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
