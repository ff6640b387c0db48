import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';

import type { ChatbotMessage } from '@/api/messages/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { Typography } from '@/ui/text/typography';
import { Palette } from '@/ui/theme/palette';
import type { MessageLook } from './messageLook';

interface MessageMarksProps {
  message: ChatbotMessage;
  look: MessageLook;
  isRight: boolean;
}

/** Beside the bubble: the time, and what still waits. */
export function MessageMarks({ message, look, isRight }: MessageMarksProps) {
  const { translations } = useTranslations();
  const color = look.palette.beside;
  return (
    <View style={isRight ? styles.right : undefined}>
      {isRight && message.bookmarkedAt != null && (
        <SvgIcon name="bookmark-fill" size={16} color={Palette.pink._100} />
      )}
      {message.reserveMessageStatus === 'PENDING' && (
        <Text
          role="img"
          aria-label={translations['ui.unread']}
          style={[Typography[look.mark], { color }]}
        >
          1
        </Text>
      )}
      <Text style={[Typography.p10, { color }]}>{dayjs(message.createdAt).format('H:mm')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ right: { alignItems: 'flex-end' } });
