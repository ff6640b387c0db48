import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '../cache/queryKeys';
import { legacyAutoStatusMessageApi } from '../retired/legacyAutoStatusMessageApi';

/** A person can apply once, with one character. */
type AutoStatusMessageApplication = { chatbotId: string };

export const useMyAutoStatusMessageApplication = () =>
  useQuery<AutoStatusMessageApplication | null>({
    queryKey: queryKeys.myAutoStatusMessageApplication(),
    queryFn: async () =>
      (await legacyAutoStatusMessageApi.findMyAutoStatusMessageApplication()) ?? null,
  });
