import { getAuthUser } from '@/api/session/authState';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { restrictedModeRoute } from '../restrictedModeRoute';

/** Opens the settings of the minor mode, at the page that the person needs. */
export function useOpenRestrictedModeSettings() {
  const navigation = useScreenNavigation();
  return function openRestrictedModeSettings() {
    const user = getAuthUser();
    if (user) navigation.navigate(restrictedModeRoute(user));
  };
}
