import { httpClient } from '../client/HttpClient';

export function getNotices({ limit, from = 0 }: { limit: number; from?: number }) {
  return httpClient.get({ path: '/notices', query: { limit, from } });
}

export function getNoticeById({ id }: { id: string }) {
  return httpClient.get({ path: '/notices/:id', params: { id } });
}
