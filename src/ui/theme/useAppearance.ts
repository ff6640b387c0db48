import { atom, useAtomValue } from 'jotai';
import { createContext, use } from 'react';

import type { ThreadType } from '@/api/threads/contract';
import {
  type AppTheme,
  BUILT_IN_APP_THEMES,
  LITE_MODE_APP_THEME,
  PINK_APP_THEME,
} from './appThemes';
import { type AppearanceMode, type ColorTokens, PrimitiveColorsMapping } from './colorTokens';
import { userAppThemeAtom } from './userPreferences';

export type AppearanceProps = {
  /** Draw in the appearance mode of the room's theme in place of the person's own. */
  inheritThreadTheme?: boolean;
  threadType?: ThreadType;
};

/**
 * The look of a chat room, for all that stands in it and for the dialogs and toasts that it shows.
 * Where a component is told a look of its own, that one counts.
 */
export const AppearanceContext = createContext<AppearanceProps>({});

export const withRoomAppearance = (own: AppearanceProps, room: AppearanceProps) => ({
  inheritThreadTheme: own.inheritThreadTheme ?? room.inheritThreadTheme,
  threadType: own.threadType ?? room.threadType,
});

type Appearance = {
  mode: AppearanceMode;
  tokens: ColorTokens;
  theme: AppTheme;
};

/** The chat-room theme that the person chose. */
export const appThemeAtom = atom((get) => {
  const id = get(userAppThemeAtom);
  return BUILT_IN_APP_THEMES.find((theme) => theme.id === id) ?? PINK_APP_THEME;
});

/** The service keeps no mode for a person, so this stays light outside of the component gallery. */
export const userAppearanceModeAtom = atom<AppearanceMode>('light');

export const useUserAppearanceMode = () => useAtomValue(userAppearanceModeAtom);

/** Rooms draw their components light under every theme, "dark" included. */
const THREAD_APPEARANCE_MODE: AppearanceMode = 'light';

export function useThreadAppTheme(threadType?: ThreadType): AppTheme {
  const room = use(AppearanceContext);
  const theme = useAtomValue(appThemeAtom);
  return (threadType ?? room.threadType) === 'LITE' ? LITE_MODE_APP_THEME : theme;
}

/** Of the room that a component stands in; elsewhere the product's own colours. */
export function useConversationTheme(): AppTheme {
  const { inheritThreadTheme } = use(AppearanceContext);
  const theme = useThreadAppTheme();
  return inheritThreadTheme ? theme : PINK_APP_THEME;
}

/** The colours and appearance mode for a component. */
export function useAppearance(own: AppearanceProps = {}): Appearance {
  const { inheritThreadTheme, threadType } = withRoomAppearance(own, use(AppearanceContext));
  const theme = useThreadAppTheme(threadType);
  const userMode = useUserAppearanceMode();
  const mode = inheritThreadTheme ? THREAD_APPEARANCE_MODE : userMode;
  return { mode, tokens: PrimitiveColorsMapping[mode], theme };
}
