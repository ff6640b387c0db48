import type { QueryClient } from '@tanstack/react-query';

import { surveyBanners } from '@/api/operations/queries';
import { myMultiProfiles } from '@/api/personas/queries';
import { myPoint } from '@/api/points/queries';
import { getAuthUserId } from '@/api/session/authState';

/** People often open the tab long after the start. */
const kept = { gcTime: Infinity };

/**
 * Loads the data of the profile tab in advance, so that it shows jam and personas at once. If the
 * banners came late, they would push down the characters.
 */
export function prepareProfile(client: QueryClient) {
  void client.prefetchQuery({ ...surveyBanners, ...kept });
  void client.prefetchQuery({ ...myPoint(getAuthUserId()), ...kept });
  void client.prefetchQuery({ ...myMultiProfiles, ...kept });
}
