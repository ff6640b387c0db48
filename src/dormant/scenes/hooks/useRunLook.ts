import { type MessageLook, plainPalette } from '@/ui/chat/messageLook';
import { useRoomLook } from '@/ui/chat/useRoomLook';
import { Palette } from '@/ui/theme/palette';

/** The colour of the band with the goal, and of the person's messages. White text is readable on it. */
export const RUN_BLUE = '#0B6FCB';

const palette: MessageLook['palette'] = {
  ...plainPalette,
  person: { background: RUN_BLUE, text: Palette.base._0, softText: '#D9ECFF' },
  beside: Palette.base._70,
};

/**
 * The look of messages in a run. They have the size that the person has chosen, but always the same
 * theme.
 */
export const useRunLook = (): MessageLook => ({
  ...useRoomLook(),
  palette,
  tidiesReplies: false,
});
