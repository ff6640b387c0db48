import { useQuery } from '@tanstack/react-query';

import { legacyAutoStatusMessageApi } from '@/api/retired/legacyAutoStatusMessageApi';

import { statusMessageTrialQueryKeys } from './queryKeys';

/** A person can apply only once, with one character. */
type AutoStatusMessageApplication = { chatbotId: string };

export const useMyAutoStatusMessageApplication = () =>
  useQuery<AutoStatusMessageApplication | null>({
    queryKey: statusMessageTrialQueryKeys.myAutoStatusMessageApplication(),
    queryFn: async () =>
      (await legacyAutoStatusMessageApi.findMyAutoStatusMessageApplication()) ?? null,
  });
