import { useQuery } from '@tanstack/react-query';

import { legacyAppSettingApi } from '../retired/legacyAppSettingApi';
import { eventPageQueryKeys } from './queryKeys';

type EventPageSection = {
  bgImage?: { src: string; /** Width divided by height. */ aspectRatio: number };
};

/** A page of pictures that advertises something, with a button that leads there. */
export type EventPage = {
  title?: string;
  sections?: (EventPageSection | null)[];
  button?: { text?: string; /** A link of the app. */ deepLink?: string };
};

export const useEventPage = (eventId: string) =>
  useQuery<EventPage | null>({
    queryKey: eventPageQueryKeys.eventPage(eventId),
    queryFn: async () => legacyAppSettingApi.getEventPage(eventId),
  });
