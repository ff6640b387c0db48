import { type RouteProp, useRoute } from '@react-navigation/native';

import type { ScreenParams } from './ScreenParams';

/** The parameters with which the screen of this route was opened. */
export function useScreenParams<Name extends keyof ScreenParams>(_route: Name): ScreenParams[Name] {
  return useRoute<RouteProp<ScreenParams, Name>>().params as ScreenParams[Name];
}
