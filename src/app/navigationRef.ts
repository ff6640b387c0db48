import {
  createNavigationContainerRef,
  getActionFromState,
  getStateFromPath,
} from '@react-navigation/native';

import { linking } from './linking';

export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>();

/** Opens a link that the running app was given. Where its route does not exist, nothing happens. */
export function openLink(url: string) {
  const prefix = linking.prefixes?.find((each) => url.startsWith(String(each))) ?? '';
  const state = getStateFromPath(url.slice(String(prefix).length), linking.config);
  const action = state && getActionFromState(state, linking.config);
  if (action && navigationRef.isReady()) navigationRef.dispatch(action);
}
