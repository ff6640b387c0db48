import type { ComponentType } from 'react';

export type ScreenName<Module> = {
  [Name in keyof Module]: Module[Name] extends ComponentType ? Name : never;
}[keyof Module];

/**
 * One row of the route table: `RouteRow<typeof import('./index')>`, so that a screen that the
 * feature doesn't export is an error here. Screens read their parameters by `useScreenParams`.
 */
export type RouteRow<Module = unknown> = {
  /** By its name, what the feature's `index.ts` exports: its code loads after the first screen. */
  screen: ScreenName<Module> | ComponentType;
  /**
   * `slide`: from the right on every platform. `verticalCard`: from below, closed by a swipe.
   * `overlay`: the screen beneath stays visible, and the screen draws its own transition.
   */
  presentation?: 'slide' | 'modal' | 'verticalCard' | 'overlay';
  /** A swipe does not close the screen. */
  keepsOnSwipe?: boolean;
  /** Each value of this parameter has a screen of its own. Open it with `pop`, so that none is moved. */
  screenFor?: 'chatbotId';
};
