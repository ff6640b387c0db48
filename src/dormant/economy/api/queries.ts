/*
 * Reads one event page through React Query, cached by event id. The type allows null as a
 * successful result.
 */
import { useQuery } from '@tanstack/react-query';

import type { EventPage } from '@/api/event-pages/records';
import { legacyAppSettingApi } from '@/api/retired/legacyAppSettingApi';

import { eventPageQueryKeys } from './queryKeys';

export const useEventPage = (eventId: string) =>
  useQuery<EventPage | null>({
    queryKey: eventPageQueryKeys.eventPage(eventId),
    queryFn: async () => legacyAppSettingApi.getEventPage(eventId),
  });
