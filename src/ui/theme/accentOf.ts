import type { AppTheme } from './appThemes';

/** The accent of a chat room. Only pink has one that can be read on its own background. */
export const accentOf = ({ id, screen }: AppTheme): string =>
  id === 'pink' ? screen.background._90 : screen.text._50;
