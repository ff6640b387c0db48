import type { QueryClient } from '@tanstack/react-query';

import { surveyBanners } from '@/api/operations/queries';

/** Sends for the banners of the profile tab, which would push down its characters if they came late. */
export const prepareProfile = (client: QueryClient) => void client.prefetchQuery(surveyBanners);
