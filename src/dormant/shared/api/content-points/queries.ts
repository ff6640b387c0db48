import { useQuery } from '@tanstack/react-query';

import type { ContentPoint } from '@/api/content-points/records';
import { legacyPointApi } from '@/api/retired/legacyPointApi';

import { contentPointQueryKeys } from './queryKeys';

export const useContentPoint = (contentId: string) =>
  useQuery({
    queryKey: contentPointQueryKeys.contentPoint(contentId),
    queryFn: () => legacyPointApi.getContentPoint(contentId),
    enabled: contentId !== '',
  });

/** The current price. Undefined until it is loaded: then callers use their own price. */
export const priceOf = (point: ContentPoint | null | undefined) =>
  point?.promotionAmount ?? point?.pointAmount;
