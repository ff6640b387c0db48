import { getAuthUser } from '@/api/session/authState';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { restrictedModeRoute } from '../restrictedModeRoute';

/** Opens the settings of the minor mode, at the page that the person needs. */
export function useOpenRestrictedMode() {
  const navigation = useScreenNavigation();
  return function openRestrictedMode() {
    const user = getAuthUser();
    if (user) navigation.navigate(restrictedModeRoute(user));
  };
}
