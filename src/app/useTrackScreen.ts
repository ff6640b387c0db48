import { useRef } from 'react';

import { AnalyticsService } from '@/platform/AnalyticsService';

import { navigationRef } from './navigationRef';

type Screens = ReactNavigation.RootParamList;
type ParamName = { [Name in keyof Screens]: keyof NonNullable<Screens[Name]> }[keyof Screens];

/** Parameters that contain what a person or a character has written. */
const writtenTexts = new Set<string>(['summary', 'situationDescription'] satisfies ParamName[]);

/** Usage events contain neither written texts nor whole records. */
const withoutContents = (params: object = {}) =>
  Object.fromEntries(
    Object.entries(params).filter(
      ([name, value]) => !writtenTexts.has(name) && (typeof value !== 'object' || value === null),
    ),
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
    const params = withoutContents(route.params);
    // Developer builds send no events.
    console.info('[Screen]', route.name, params);
    if (route.name === lastName.current) return;
    lastName.current = route.name;
    AnalyticsService.screen(route.name, params);
  };
}
