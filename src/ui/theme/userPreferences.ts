import { atom, useAtomValue } from 'jotai';

import { authAtom } from '@/api/session/authState';

export const FONT_SIZES = ['XS', 'S', 'M', 'L', 'XL'] as const;
export type FontSize = (typeof FONT_SIZES)[number];

// Separate atoms, so that other changes of the user's record do not render all texts again.
export const userAppThemeAtom = atom(
  (get) => get(authAtom).user?.chatPreferenceSettings?.appThemeId ?? 'pink',
);
const userFontSizeAtom = atom((get) => {
  const stored = get(authAtom).user?.chatPreferenceSettings?.fontSize;
  return FONT_SIZES.find((size) => size === stored) ?? 'M';
});

/** The id of the chat-room theme that the person chose. */
export const useUserAppTheme = () => useAtomValue(userAppThemeAtom);

/** The size that the person chose for chat messages. */
export const useUserFontSize = () => useAtomValue(userFontSizeAtom);
