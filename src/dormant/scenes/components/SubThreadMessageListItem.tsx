/*
 * Renders one message of a run in one of three ways, chosen by its type. A user message shows its
 * text, or the choices to pick from while it has none; a system message is drawn as a notice;
 * other types count as the character's reply. Each way is a component of its own, which takes its
 * colours from `useRunLook` and hands the result to `Message`. The ids of the sub-thread and the
 * message travel down so that choosing an answer or stopping a reply reaches the right record.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { serviceTime } from '@/api/client/serviceTime';
import type { SubThreadMessage } from '@/api/sub-threads/records';
import { ChatbotIcon } from '@/entities/character/ChatbotIcon';
import { useChatbotName } from '@/entities/character/useChatbotName';
import { Markdown } from '@/ui/chat/Markdown';
import { Message } from '@/ui/chat/Message';
import { StopButton } from '@/ui/chat/StopButton';
import { Button } from '@/ui/controls/Button';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

import {
  useAbortSubThreadMessageMutation,
  useUpdateSubThreadMessageMutation,
} from '../api/sub-threads/mutations';
import { useRunLook } from '../hooks/useRunLook';
import { runTexts } from '../texts';

/**
 * Compared with the difference between `serviceTime()` and `createdAt`, so it has to be in the
 * same unit as both.
 */
const PATIENCE = 60_000;

type SubThreadMessageListItemProps = {
  chatbotId: string;
  message: SubThreadMessage;
  subThreadId: string;
  /** True if the person can't choose an answer. */
  disabled?: boolean;
};

/** One message of a run. */
export function SubThreadMessageListItem(props: SubThreadMessageListItemProps) {
  const { message } = props;
  // The branches return components instead of calling hooks here, because the hooks differ by type
  // and React needs the same hooks in each render of a component.
  switch (message.type) {
    case 'user':
      return <OwnMessage {...props} />;
    case 'system':
      return <ToldMessage message={message} />;
    default:
      // Returning null here also keeps the hooks of `CharacterMessage` from running for an aborted
      // reply.
      return message.status === 'ABORTED' ? null : <CharacterMessage {...props} />;
  }
}

function ToldMessage({ message }: Pick<SubThreadMessageListItemProps, 'message'>) {
  const look = useRunLook();
  // A notice has one colour for normal and soft text, so it is passed twice below.
  const color = look.palette.notice.text;
  return (
    <Message
      message={message}
      look={look}
      content={
        <Markdown
          variant={look.notice}
          strongVariant={look.strongText}
          color={color}
          softColor={color}
          isCentred
        >
          {message.message}
        </Markdown>
      }
    />
  );
}

function CharacterMessage({ chatbotId, message, subThreadId }: SubThreadMessageListItemProps) {
  const look = useRunLook();
  const sender = useChatbotName(chatbotId);
  const { mutateAsync: abort } = useAbortSubThreadMessageMutation();
  // Read only once. If a reply takes long, the person usually comes back later and opens the screen
  // again.
  const [openedAt] = useState(() => serviceTime());
  // With `createdAt` at 1_000_000, a row first rendered at 1_059_999 gets no stop button, and one
  // first rendered at 1_060_000 does. `openedAt` stays fixed, but the status is read in each
  // render, so the button goes away once the reply is no longer processing.
  const isHanging = message.status === 'PROCESSING' && openedAt - message.createdAt >= PATIENCE;
  return (
    <Message
      kind="character"
      message={message}
      look={look}
      sender={sender}
      avatar={<ChatbotIcon chatbotId={chatbotId} size={38} />}
      control={
        isHanging ? (
          <StopButton
            color={look.palette.beside}
            stop={() => abort({ subThreadId, messageId: message.id })}
          />
        ) : null
      }
    />
  );
}

function OwnMessage({ message, subThreadId, disabled = false }: SubThreadMessageListItemProps) {
  const look = useRunLook();
  const { text: color, softText: softColor } = look.palette.person;
  const { mutateAsync: choose } = useUpdateSubThreadMessageMutation();
  const font = { variant: look.text, strongVariant: look.strongText };

  // Each choice is sent as its full text, which is also its React key, so the choices of one
  // message must differ. Without `choices`, only the question appears.
  const choices = (
    <View style={styles.choices}>
      <ThemedText variant={look.text} color={color}>
        {runTexts.question}
      </ThemedText>
      {message.choices?.map((choice) => (
        <Button
          key={choice}
          variant="white"
          size="medium"
          disabled={disabled}
          style={styles.button}
          onPress={() => choose({ subThreadId, messageId: message.id, message: choice })}
        >
          <View style={styles.choice}>
            <Markdown {...font} color={Palette.base._100} softColor={Palette.base._60}>
              {choice}
            </Markdown>
          </View>
        </Button>
      ))}
    </View>
  );
  // An empty `message` counts as unanswered, just like a missing one, and brings up the choices.
  return (
    <Message
      message={message}
      look={look}
      content={
        message.message ? (
          // In a run, people choose answers that were written for them. So these can contain
          // markdown.
          <Markdown {...font} color={color} softColor={softColor}>
            {message.message}
          </Markdown>
        ) : (
          choices
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  choices: { gap: 8 },
  button: { paddingHorizontal: 16 },
  choice: { flexShrink: 1, gap: 8 },
});
