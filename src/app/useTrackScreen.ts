import { useRef } from 'react';

import { AnalyticsService } from '@/platform/AnalyticsService';

import { navigationRef } from './navigationRef';

/**
 * Usage events contain the ids of the shown record, not its contents. So pass contents to a screen
 * only as a part of their record.
 */
const idsOf = (params: object = {}) =>
  Object.fromEntries(
    Object.entries(params).filter(([, value]) => typeof value !== 'object' || value === null),
  );

/**
 * Reports each screen that a person opens. If screens are nested, it reports only the innermost
 * one.
 */
export function useTrackScreen() {
  const lastName = useRef<string>(undefined);

  return function trackScreen() {
    const route = navigationRef.getCurrentRoute();
    if (!route) return;
    const ids = idsOf(route.params);
    // Developer builds send no events.
    console.info('[Screen]', route.name, ids);
    if (route.name === lastName.current) return;
    lastName.current = route.name;
    AnalyticsService.screen(route.name, ids);
  };
}
