import { type MessageLook, plainPalette } from '@/ui/chat/messageLook';
import { useRoomLook } from '@/ui/chat/useRoomLook';
import { Palette } from '@/ui/theme/palette';

/** The band with the goal, and what the person says. White text can be read on it. */
export const RUN_BLUE = '#0B6FCB';

const palette: MessageLook['palette'] = {
  ...plainPalette,
  person: { background: RUN_BLUE, text: Palette.base._0, softText: '#D9ECFF' },
  beside: Palette.base._70,
};

/** Messages of a run: in the size that the person chose, but whatever theme their rooms have. */
export const useRunLook = (): MessageLook => ({
  ...useRoomLook(),
  palette,
  tidiesReplies: false,
});
