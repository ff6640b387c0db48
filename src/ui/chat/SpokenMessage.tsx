import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { LabelledBox } from '@/ui/layout/LabelledBox';
import { ChatbotMessagePhoto } from './ChatbotMessagePhoto';
import type { MessageProps } from './Message';
import { MessageBubble } from './MessageBubble';
import { MessageContent } from './MessageContent';
import { MessageFooter } from './MessageFooter';
import { MessageMarks } from './MessageMarks';

/**
 * With letters of this relative size or larger, a time beside the bubble would leave too little
 * space for the text.
 */
const LARGE_LETTERS = 1.5;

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
  const isLarge = useWindowDimensions().fontScale >= LARGE_LETTERS;
  const { background } = look.palette[speaker];

  const beside = control ?? <MessageMarks message={message} look={look} isRight={isRight} />;
  const marks = (
    <>
      {beside}
      {hint}
    </>
  );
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
      {isOwn && !isMasked && (
        <ChatbotMessagePhoto message={message} style={isRight ? styles.photosRight : undefined} />
      )}
      {isRight ? (
        <>
          <View style={[styles.rightRow, isLarge && styles.wide]}>
            {avatar}
            {bubble}
            {!isLarge && marks}
          </View>
          {isLarge && (
            <View style={[styles.marksBelow, avatar != null && styles.besideAvatar]}>{marks}</View>
          )}
          {below}
        </>
      ) : (
        <View
          style={[message.type === 'scene' ? styles.scene : styles.leftRow, isLarge && styles.wide]}
        >
          {hint}
          {avatar}
          <View style={styles.column}>
            {name}
            <View style={styles.line}>
              {bubble}
              {!isLarge && beside}
            </View>
            {isLarge && beside}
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
  // The bubble leaves a margin on the other side, so that one sees at a glance who speaks. About
  // four fifths of the width are left.
  leftRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginRight: '14%' },
  scene: { alignItems: 'flex-start', gap: 8, marginRight: '14%' },
  column: { flexShrink: 1, alignItems: 'flex-start', gap: 5 },
  line: { flexDirection: 'row', alignItems: 'flex-end', maxWidth: '100%', gap: 6 },
  // Reversed, so that screen readers begin with the text of the message.
  rightRow: {
    flexDirection: 'row-reverse',
    alignItems: 'flex-end',
    gap: 6,
    marginLeft: '8%',
  },
  wide: { marginLeft: 0, marginRight: 0 },
  marksBelow: { flexDirection: 'row-reverse', alignItems: 'center', gap: 6 },
  rightBelow: { alignSelf: 'flex-end', justifyContent: 'flex-end' },
  besideAvatar: { marginRight: 42 },
  // The mask has the same corners as the bubble. Otherwise they would stick out.
  mask: { position: 'absolute', top: 4, right: 4, bottom: 4, left: 4, borderRadius: 12 },
});
