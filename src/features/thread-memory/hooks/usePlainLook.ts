import { type MessageLook, plainPalettes } from '@/ui/chat/messageLook';
import { useAppearance } from '@/ui/theme/useAppearance';

/** Messages outside of their room, in one size and in the plain colours. */
export function usePlainLook(ownSide: MessageLook['ownSide']): MessageLook {
  const { mode } = useAppearance();
  return {
    palette: plainPalettes[mode],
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
