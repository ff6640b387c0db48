import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { useHasPassed } from '@/platform/useHasPassed';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';
import type { DrawnMessage } from './Message';
import type { MessageLook } from './messageLook';

const PATIENCE = 3000;

type MessageMarksProps = {
  /** `isUnconfirmed`: the service has not said yet that it has the message. */
  message: DrawnMessage & { isUnconfirmed?: boolean };
  look: MessageLook;
  isRight: boolean;
};

/**
 * Stands beside the bubble: the time, or the state of a message that is not sent or answered yet.
 */
export function MessageMarks({ message, look, isRight }: MessageMarksProps) {
  const { translations } = useTranslations();
  const color = look.palette.beside;
  const time = { at: message.createdAt, color };
  const unread = message.reserveMessageStatus === 'PENDING' && (
    <ThemedText role="img" aria-label={translations['ui.unread']} variant={look.mark} color={color}>
      1
    </ThemedText>
  );
  return (
    <View style={isRight ? styles.right : undefined}>
      {isRight && message.bookmarkedAt != null && (
        <SvgIcon
          name="bookmark-fill"
          label={translations['ui.bookmarked']}
          size={16}
          color={Palette.pink._100}
        />
      )}
      {look.unreadMark === 'above' && unread}
      {message.isUnconfirmed ? <Sending {...time} /> : <Time {...time} />}
      {look.unreadMark === 'below' && unread}
    </View>
  );
}

type TimeProps = {
  at: number;
  color: string;
};

const Time = ({ at, color }: TimeProps) => (
  <ThemedText variant="p10" color={color}>
    {dayjs(at).format('H:mm')}
  </ThemedText>
);

/** Shown after a while without an answer of the service, as in a tunnel. */
function Sending(time: TimeProps) {
  const { translations } = useTranslations();
  const isSlow = useHasPassed(PATIENCE);
  if (!isSlow) return <Time {...time} />;
  return (
    <ThemedText role="status" variant="p10" color={time.color}>
      {translations['ui.message.sending']}
    </ThemedText>
  );
}

const styles = StyleSheet.create({ right: { alignItems: 'flex-end' } });
