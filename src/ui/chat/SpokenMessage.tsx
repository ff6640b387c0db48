import { StyleSheet, View } from 'react-native';

import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { LabelledBox } from '@/ui/layout/LabelledBox';
import { ChatbotMessagePhoto } from './ChatbotMessagePhoto';
import type { MessageProps } from './Message';
import { MessageBubble } from './MessageBubble';
import { MessageContent } from './MessageContent';
import { MessageFooter } from './MessageFooter';
import { MessageMarks } from './MessageMarks';

type SpokenMessageProps = {
  speaker: 'character' | 'person';
} & Omit<MessageProps, 'kind'>;

export function SpokenMessage({
  speaker,
  message,
  look,
  avatar,
  name,
  sender,
  isLiked,
  isMasked = false,
  content,
  control,
  hint,
  footer,
  ...actions
}: SpokenMessageProps) {
  const { translations } = useTranslations();
  const isOwn = speaker === 'person';
  const isRight = isOwn && look.ownSide === 'right';
  const { background } = look.palette[speaker];

  const beside = control ?? <MessageMarks message={message} look={look} isRight={isRight} />;
  const bubble = (
    <MessageBubble
      {...actions}
      background={background}
      side={isRight ? 'right' : 'left'}
      isBookmarked={!isRight && message.bookmarkedAt != null}
    >
      {content ?? (
        <MessageContent message={message} look={look} speaker={speaker} sender={sender} />
      )}
      {isMasked && <View style={[styles.mask, { backgroundColor: background }]} />}
    </MessageBubble>
  );
  const below = (
    <MessageFooter
      isLiked={isLiked}
      style={isRight && [styles.rightBelow, avatar != null && styles.besideAvatar]}
    >
      {footer}
    </MessageFooter>
  );

  return (
    <LabelledBox
      role="group"
      label={
        sender ? fillPlaceholders(translations['ui.message.from'], { name: sender }) : undefined
      }
      style={styles.message}
    >
      {isOwn && (
        <ChatbotMessagePhoto message={message} style={isRight ? styles.photosRight : undefined} />
      )}
      {isRight ? (
        <>
          <View style={styles.rightRow}>
            {avatar}
            {bubble}
            {beside}
            {hint}
          </View>
          {below}
        </>
      ) : (
        <View style={message.type === 'scene' ? styles.scene : styles.leftRow}>
          {hint}
          {avatar}
          <View style={styles.column}>
            {name}
            <View style={styles.line}>
              {bubble}
              {beside}
            </View>
            {below}
          </View>
        </View>
      )}
    </LabelledBox>
  );
}

const styles = StyleSheet.create({
  message: { gap: 6, paddingHorizontal: 14, paddingVertical: 6 },
  photosRight: { alignSelf: 'flex-end', justifyContent: 'flex-end' },
  // A margin on the other side shows at a glance who speaks: four fifths of the list are left.
  leftRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginRight: '14%' },
  scene: { alignItems: 'flex-start', gap: 8, marginRight: '14%' },
  column: { flexShrink: 1, alignItems: 'flex-start', gap: 5 },
  line: { flexDirection: 'row', alignItems: 'flex-end', maxWidth: '100%', gap: 6 },
  // Read aloud, a message begins with its text.
  rightRow: {
    flexDirection: 'row-reverse',
    alignItems: 'flex-end',
    gap: 6,
    marginLeft: '8%',
  },
  rightBelow: { alignSelf: 'flex-end', justifyContent: 'flex-end' },
  besideAvatar: { marginRight: 42 },
  // Its corners follow those of the bubble, or they would stick out.
  mask: { position: 'absolute', top: 4, right: 4, bottom: 4, left: 4, borderRadius: 12 },
});
