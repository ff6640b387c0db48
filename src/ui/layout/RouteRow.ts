import type { ComponentType } from 'react';

/** One row of the route table. Screens read their parameters by `useScreenParams`. */
export type RouteRow = {
  /** By its name, what the feature's `index.ts` exports: its code loads after the first screen. */
  screen: `${string}Screen` | ComponentType;
  /**
   * `slide`: from the right on every platform. `verticalCard`: from below, closed by a swipe.
   * `overlay`: the screen beneath stays visible, and the screen draws its own transition.
   */
  presentation?: 'slide' | 'modal' | 'verticalCard' | 'overlay';
  /** A swipe does not close the screen. */
  keepsOnSwipe?: boolean;
};
