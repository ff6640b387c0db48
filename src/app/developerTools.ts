import { answerWith } from '@/api/retired/retired';
import { isDevelopment } from '@/platform/settings';

import { navigationRef, openLink } from './navigationRef';
import { queryClient } from './queryClient';

type Open = <Name extends keyof ReactNavigation.RootParamList>(
  name: Name,
  params?: ReactNavigation.RootParamList[Name],
) => void;

declare global {
  interface Window {
    vantle?: {
      /** Opens any screen. */
      open: Open;
      /** Delivers a link as the phone would. */
      link: (url: string) => void;
      /**
       * Makes an operation of the retired backend answer again, until the page is loaded anew: with
       * this value, or with what this function gives for the arguments of a call.
       */
      answer: (operation: string, answer: unknown) => void;
    };
  }
}

/** Developer builds in a browser can be steered from its console, and by scenarios. */
export function installDeveloperTools() {
  if (!isDevelopment() || typeof window === 'undefined') return;
  window.vantle = {
    open: (name, params) => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } }),
    link: openLink,
    answer(operation, answer) {
      answerWith(operation, answer);
      void queryClient.invalidateQueries();
    },
  };
}
