import { isDevelopment } from '@/platform/settings';

import { navigationRef, openLink } from './navigationRef';

type Open = <Name extends keyof ReactNavigation.RootParamList>(
  name: Name,
  params?: ReactNavigation.RootParamList[Name],
) => void;

declare global {
  interface Window {
    /** Opens any screen, and delivers a link as the phone would. */
    vantle?: { open: Open; link: (url: string) => void };
  }
}

/** Developer builds in a browser can be steered from its console, and by scenarios. */
export function installDeveloperTools() {
  if (!isDevelopment() || typeof window === 'undefined') return;
  window.vantle = {
    open: (name, params) => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } }),
    link: openLink,
  };
}
