import { createContext } from 'react';

import type { Screen } from './asyncModals';

type ShowingState = {
  /** Which screen has opened the modal; none for what belongs to the whole app. */
  screen?: Screen;
  /** Another screen stands in front of that one. The modal keeps its state and is not seen. */
  isCovered: boolean;
  /** No press has opened the modal. */
  isUnasked: boolean;
};

/** How the modal around is shown; null in a window that a screen draws itself. */
export const ShowingContext = createContext<ShowingState | null>(null);
