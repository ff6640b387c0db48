import { atom, useAtomValue } from 'jotai';

import type { AppearanceMode } from './colorTokens';

export type FontSize = 'XS' | 'S' | 'M' | 'L' | 'XL';

/** What the design system reads of the signed-in user's record. */
export interface UserPreferences {
  chatPreferenceSettings?: { appThemeId?: string; fontSize?: FontSize } | null;
  themeSetting?: { isSystemAppearance?: boolean; appearanceMode?: AppearanceMode } | null;
}

export const userPreferencesAtom = atom<UserPreferences | null>(null);

// Atoms of their own, so that a change elsewhere in the record redraws no text.
export const userAppThemeAtom = atom(
  (get) => get(userPreferencesAtom)?.chatPreferenceSettings?.appThemeId ?? 'pink',
);
const userFontSizeAtom = atom(
  (get) => get(userPreferencesAtom)?.chatPreferenceSettings?.fontSize ?? 'M',
);

/** The id of the chat-room theme that the person chose. */
export const useUserAppTheme = () => useAtomValue(userAppThemeAtom);

/** The size that the person chose for chat messages. */
export const useUserFontSize = () => useAtomValue(userFontSizeAtom);
