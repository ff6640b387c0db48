import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { useOffsetPages } from '../cache/useOffsetPages';
import { getNoticeById, getNotices } from './requests';

/** Each is cached by itself as well, so that it opens at once. */
export const useNotices = ({ limit = 20 }: { limit?: number } = {}) =>
  useOffsetPages({
    queryKey: queryKeys.notices({ limit }),
    fetchPage: (from) => getNotices({ limit, from }),
    recordKey: ({ id }) => queryKeys.notice(id),
  });

export const useNoticeById = ({ id }: { id: string }) =>
  useQuery({
    queryKey: queryKeys.notice(id),
    queryFn: () => getNoticeById({ id }),
    enabled: id !== '',
  });
