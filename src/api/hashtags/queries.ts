import { type QueryClient, useQuery } from '@tanstack/react-query';

import { hashtagQueryKeys } from '../cache/queryKeys';
import type { Hashtag } from './contract';
import { findTagsByIds } from './requests';

/** Caches the tags of a list one by one, so that showing a single tag needs no request. */
export function seedTags(client: QueryClient, tags: readonly Hashtag[]) {
  for (const tag of tags) {
    client.setQueryData<Hashtag>(hashtagQueryKeys.tag(tag.id), (known) => known ?? tag);
  }
}

export function useTagsByIds(tagIds: readonly string[] = []) {
  return useQuery({
    queryKey: hashtagQueryKeys.tagsByIds(tagIds),
    enabled: tagIds.length > 0,
    async queryFn({ client }) {
      const tags = await findTagsByIds(tagIds);
      seedTags(client, tags);
      return tags;
    },
  });
}
