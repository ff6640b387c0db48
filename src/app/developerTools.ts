import { answerWith } from '@/api/retired/retired';
import { isDevelopment } from '@/platform/settings';

import { loadScreens } from './lazyScreen';
import { navigationRef, openLink } from './navigationRef';
import { queryClient } from './queryClient';

type Open = <Name extends keyof ReactNavigation.RootParamList>(
  name: Name,
  params?: ReactNavigation.RootParamList[Name],
) => Promise<void>;

declare global {
  interface Window {
    vantle?: {
      /** Opens any screen, once its code is loaded. */
      open: Open;
      /** Opens a link in the same way as a phone does. */
      link: (url: string) => void;
      /**
       * Brings an operation of the retired backend back until the page is loaded again. It answers
       * with this value, or with the result of this function, which gets the arguments of the call.
       */
      answer: (operation: string, answer: unknown) => void;
    };
  }
}

/** Lets the browser's console and the scenarios control a developer build. */
export function installDeveloperTools() {
  if (!isDevelopment() || typeof window === 'undefined') return;
  window.vantle = {
    async open(name, params) {
      await loadScreens();
      navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } });
    },
    link: openLink,
    answer(operation, answer) {
      answerWith(operation, answer);
      void queryClient.invalidateQueries();
    },
  };
}
