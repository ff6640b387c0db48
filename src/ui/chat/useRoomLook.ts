import type { ThreadType } from '@/api/threads/contract';
import { MESSAGE_FONT_SIZES } from '@/ui/text/messageFontSizes';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';
import { useUserFontSize } from '@/ui/theme/userPreferences';
import { type MessageLook, themePalette } from './messageLook';

/** Messages in a chat room: in its colours, and in the size that the person chose. */
export function useRoomLook(threadType?: ThreadType): MessageLook {
  const theme = useThreadAppTheme(threadType);
  const { main, system, timestamp } = MESSAGE_FONT_SIZES[useUserFontSize()];
  return {
    palette: themePalette(theme),
    text: main,
    strongText: main,
    notice: system,
    mark: timestamp,
    ownSide: 'right',
    unreadMark: 'above',
    tidiesReplies: true,
    breaksNarration: false,
  };
}
