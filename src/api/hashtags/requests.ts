import { httpClient } from '../client/HttpClient';
import type { QueryOf } from '../contract';

async function findHashtags(query: QueryOf<'GET /hashtags'>) {
  const { hashtags } = await httpClient.get({ path: '/hashtags', query });
  return hashtags;
}

export async function findById({ tagId }: { tagId: string }) {
  const { hashtag } = await httpClient.get({ path: '/hashtags/:id', params: { id: tagId } });
  return hashtag;
}

export const findTagsByIds = (tagIds: readonly string[]) => findHashtags({ tagIds: [...tagIds] });

export const findAllHashtags = ({ size = 30, from = 0 }: { size?: number; from?: number }) =>
  findHashtags({ size, from });

export const findMainHashtags = () => findHashtags({ main: true });

export const findTrendingHashtags = () => findHashtags({ trending: true });
