import { createContext, use } from 'react';

import type { LanguageCode } from './languages';
import type { Texts } from './texts';

export type Localization = {
  /** A new object for each language, so what is derived from it follows a change of language. */
  translations: Texts;
  appLanguage: LanguageCode;
  /** Switches the app and remembers the choice. Fails when the language cannot be loaded. */
  setAppLanguage: (code: LanguageCode) => Promise<void>;
  /**
   * Chooses the language of this start: the person's own, the one stored here, the phone's. Runs by
   * itself before the first screen. Never fails.
   */
  initializeAppLanguage: () => Promise<void>;
};

export const LocalizationContext = createContext<Localization | null>(null);

export function useTranslations(): Localization {
  const localization = use(LocalizationContext);
  if (!localization) throw new Error('useTranslations needs a LocalizationProvider above it');
  return localization;
}
