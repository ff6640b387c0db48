import { useQuery } from '@tanstack/react-query';

import { mainHashtags } from '@/api/hashtags/queries';

import { discoveryTexts } from '../texts';

export type HomeFilter = {
  id: string;
  label: string;
  type: 'sort' | 'original' | 'hashtag';
  /** Which hashtag the listed characters have. */
  hashtagName?: string;
};

const { trending, newest, original, others } = discoveryTexts;

/** The filter that the home tab opens with. */
export const TRENDING = 'trending';

/** The choices above the characters; none until the hashtags among them are known. */
export function useHomeFilters() {
  const { data: hashtags, isLoadingError } = useQuery(mainHashtags);
  const filters: HomeFilter[] | undefined = hashtags && [
    { id: TRENDING, label: trending, type: 'sort' },
    { id: 'newest', label: newest, type: 'sort' },
    { id: 'oc', label: original, type: 'original' },
    ...hashtags.map(({ id, name }) => ({
      id,
      label: name,
      type: 'hashtag' as const,
      hashtagName: name,
    })),
    { id: 'others', label: others, type: 'sort' },
  ];
  return { filters, isLoadingError };
}
