import { createNavigationContainerRef, getActionFromState } from '@react-navigation/native';

import { linking, stateOfLink } from './linking';

export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>();

/** Opens a link that the running app was given. Links without a matching route do nothing. */
export function openLink(link: string): boolean {
  const state = stateOfLink(link);
  const action = state && getActionFromState(state, linking.config);
  if (!action) return false;
  if (navigationRef.isReady()) navigationRef.dispatch(action);
  return true;
}
