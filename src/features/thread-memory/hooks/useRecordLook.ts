import { type MessageLook, themePalette } from '@/ui/chat/messageLook';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

/** Messages outside of their room: in its colours, all in one size. */
export function useRecordLook(ownSide: MessageLook['ownSide']): MessageLook {
  return {
    palette: themePalette(useThreadAppTheme()),
    text: 'p14',
    strongText: 'h14',
    notice: 'p14',
    mark: 'p10',
    ownSide,
    unreadMark: 'below',
    tidiesReplies: false,
    breaksNarration: true,
  };
}
