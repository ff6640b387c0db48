import { StyleSheet, View } from 'react-native';

import { useMessageFeedback } from '@/api/feedbacks/queries';
import type { ChatbotMessage } from '@/api/messages/contract';
import { useTranslations } from '@/i18n/useTranslations';
import type { BubbleColors } from '@/ui/chat/messageLook';
import { Touchable } from '@/ui/controls/Touchable';
import { ThemedText } from '@/ui/text/ThemedText';

import { FEEDBACK_OPTIONS, FEEDBACKS, isUnknownRating } from '../feedbackOptions';
import { useReplyPrice } from '../hooks/useReplyPrice';

type ReplyRatingProps = {
  message: ChatbotMessage;
  colors: BubbleColors;
  onPress: () => void;
};

/** Shown below a reply: the person's rating, or the smileys with which they can rate it. */
export function ReplyRating(props: ReplyRatingProps) {
  const price = useReplyPrice(props.message);
  if (price === undefined) return <Space />;
  return price > 0 && <Smileys {...props} />;
}

/** Keeps the space free. Otherwise, the room would move when the smileys appear. */
const Space = () => <View style={styles.circle} />;

function Smileys({ message, colors, onPress }: ReplyRatingProps) {
  const { translations } = useTranslations();
  const { data: feedback, isPending } = useMessageFeedback({ messageId: message.id });
  if (isPending) return <Space />;
  const rating = feedback?.type;
  if (isUnknownRating(rating)) return null;
  return (
    <View
      role="group"
      aria-label={translations['app.messageFeedback.howWasThisAnswer']}
      style={[styles.row, !rating && styles.open]}
    >
      {(rating ? [rating] : FEEDBACKS).map((type) => (
        <Touchable
          key={type}
          aria-label={translations[FEEDBACK_OPTIONS[type].textKey]}
          onPress={onPress}
          style={[styles.circle, { backgroundColor: colors.background }]}
        >
          <ThemedText variant="p14" color={colors.text}>
            {FEEDBACK_OPTIONS[type].emoji}
          </ThemedText>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Enough space for a finger on each smiley.
  row: { flexDirection: 'row', gap: 18 },
  open: { opacity: 0.5 },
  circle: {
    marginTop: 3,
    minWidth: 26,
    minHeight: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
});
