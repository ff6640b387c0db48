import { httpClient } from '../client/HttpClient';

export function getNotifications({ limit, from = 0 }: { limit?: number; from?: number }) {
  return httpClient.get({ path: '/notifications', query: { limit, from } });
}

export function getNotificationById({ id }: { id: string }) {
  return httpClient.get({ path: '/notifications/:id', params: { id } });
}
