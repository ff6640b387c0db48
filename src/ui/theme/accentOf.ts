import type { AppTheme } from './appThemes';
import { legible } from './legible';

/** A little more than texts need, since the accent also stands on grounds that it tints itself. */
const ACCENT_CONTRAST = 5;

/**
 * The accent colour of a chat room, made darker or lighter where it could not be read on the room's
 * background.
 */
export const accentOf = ({ screen: { background } }: AppTheme): string =>
  legible(background._90, background._30, ACCENT_CONTRAST);
