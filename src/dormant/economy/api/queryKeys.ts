/**
 * Builds the React Query key under which an event page is cached.
 */
export const eventPageQueryKeys = { eventPage: (eventId: string) => ['EventPage', eventId] };
