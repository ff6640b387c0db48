import type { AppTheme } from './appThemes';
import { legible } from './legible';

/** The accent of a chat room, as far as it can be read on the room's background. */
export const accentOf = ({ screen: { background, text } }: AppTheme): string =>
  legible(background._90, text._50, background._10);
